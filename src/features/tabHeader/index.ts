export { MainTabHeader } from './components/MainTabHeader';
export { StoriesTabHeader, type StoriesTabHeaderRef } from './components/StoriesTabHeader';
