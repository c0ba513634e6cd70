export { HomeGoldPlatforms } from './components/HomeGoldPlatforms';
export { useHomeGoldPlatforms } from './queries';
