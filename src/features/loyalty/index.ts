export { STICKY_BANNER_HEIGHT, StickyBottomBanner } from './banner/components/StickyBottomBanner';
export type { StickyBanner } from './banner/models';
export { useStickyBannerQuery } from './banner/queries';
export { useStickyBannerVisibility } from './banner/useStickyBannerVisibility';
export { Buttons } from './firstRun/components/Buttons';
export { ChangeThemeHeader } from './firstRun/components/ChangeThemeHeader';
