import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = { StoryContent: page(() => import('./screens/StoryContent'), 'StoryContent') };
