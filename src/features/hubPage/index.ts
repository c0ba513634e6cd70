export { DiscussionBar } from './components/DiscussionBar';
