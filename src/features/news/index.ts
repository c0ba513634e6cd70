export { MainTabHeader } from './header/MainTabHeader';
export { StoryHorizontal } from './stories/components/StoryHorizontal';
export { useStoriesQuery } from './stories/queries';
