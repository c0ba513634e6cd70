export { HomeExchanges } from './components/HomeExchanges';
export { HomeGoldPlatforms } from './goldPlatforms/components/HomeGoldPlatforms';
export { useHomeGoldPlatforms } from './goldPlatforms/queries';
export { useHomeExchanges } from './queries';
