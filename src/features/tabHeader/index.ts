export { MainTabHeader } from './components/MainTabHeader';
export { StoriesTab } from './components/StoriesTab';
