export { MainTabHeader } from './header/components/MainTabHeader';
export { StoryHorizontal } from './stories/components/StoryHorizontal';
export { useStoriesQuery } from './stories/queries';
