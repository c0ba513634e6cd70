import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = { IdeaDetail: page(() => import('./screens/IdeaDetail'), 'IdeaDetail') };
