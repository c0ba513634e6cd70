import type { Tabs } from '@/ui/navigation/screens';

import { Home } from './screens/Home';

/** Nearly every start ends on it, so its code comes with the app's. */
export const tabs: Tabs = { Home };
