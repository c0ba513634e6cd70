/*
 * Decides whether a banner has anything to show and what a press on it opens.
 */
import type { StickyBanner } from './models';

/**
 * Spaces around the address pass, so users of it must trim; a space inside fails.
 */
export const isValidWebUrl = (address: string) => /^https?:\/\/\S+$/i.test(address.trim());

export const hasNativeStickyBannerContent = ({ title, button_text: buttonText, logo_url: logo }: StickyBanner) =>
  Boolean(title.trim() || buttonText.trim()) || isValidWebUrl(logo);

/** Whether there is anything to show. */
export const isRenderableStickyBanner = (banner?: StickyBanner | null): banner is StickyBanner => {
  if (!banner) return false;
  return banner.is_gif ? isValidWebUrl(banner.gif) : hasNativeStickyBannerContent(banner);
};

/** What a press on the strip opens, if anything. */
export const getStickyBannerTarget = ({ banner_destination: destination, image_url: page }: StickyBanner) => {
  // The choice comes before the check, so a malformed destination does not fall back to image_url.
  const target = destination || page;
  return isValidWebUrl(target) ? target.trim() : undefined;
};
