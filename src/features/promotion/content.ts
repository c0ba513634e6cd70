import type { StickyBanner } from './models';

export const isValidWebUrl = (value: unknown): value is string =>
  typeof value === 'string' && /^https?:\/\/\S+$/i.test(value.trim());

const hasText = (value: unknown) => typeof value === 'string' && value.trim() !== '';

export const hasNativeStickyBannerContent = ({ title, button_text: buttonText, logo_url: logo }: StickyBanner) =>
  hasText(title) || hasText(buttonText) || isValidWebUrl(logo);

/** Whether there is anything to show. */
export const isRenderableStickyBanner = (banner?: StickyBanner | null): banner is StickyBanner => {
  if (!banner) return false;
  return banner.is_gif === true ? isValidWebUrl(banner.gif) : hasNativeStickyBannerContent(banner);
};

/** What a press on the strip opens, if anything. */
export const getStickyBannerTarget = ({ banner_destination: destination, image_url: page }: StickyBanner) => {
  const target = destination || page;
  return isValidWebUrl(target) ? target.trim() : undefined;
};
