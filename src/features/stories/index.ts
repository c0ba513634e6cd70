export { StoriesImagesHorizontal } from './components/StoriesImagesHorizontal';
export { StoryHorizontal } from './components/StoryHorizontal';
export type { StoryGroup } from './models';
export { useStoriesQuery } from './queries';
