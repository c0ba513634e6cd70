export { getGoldPlatformAssets, getGoldPlatformBadges, getGoldPlatformFee, getGoldPlatformName } from './cardTexts';
export { HomeGoldPlatforms } from './components/HomeGoldPlatforms';
export { getGoldPlatformListOptions, getNextGoldPlatformsOffset, useHomeGoldPlatforms } from './queries';
