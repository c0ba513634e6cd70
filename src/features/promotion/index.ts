export { STICKY_BANNER_HEIGHT, StickyBottomBanner } from './components/StickyBottomBanner';
export { readStickyBanner, type StickyBanner } from './models';
export { useStickyBannerQuery } from './queries';
export { useStickyBannerVisibility } from './useStickyBannerVisibility';
