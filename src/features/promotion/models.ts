import { readFlag, readRecord, readText } from '@/data/requests/readers';

/** A promotion: a ready-made picture, or the parts of a strip that the app composes. */
export type StickyBanner = ReturnType<typeof readStickyBanner>;

export const readStickyBanner = (value: unknown) => {
  const sent = readRecord(value);
  return {
    /** Shows the picture in `gif`. */
    is_gif: readFlag(sent.is_gif),
    gif: readText(sent.gif),
    /** What a press opens; when empty, `image_url`. */
    banner_destination: readText(sent.banner_destination),
    image_url: readText(sent.image_url),
    bg_color: readText(sent.bg_color),
    logo_url: readText(sent.logo_url),
    title: readText(sent.title),
    name: readText(sent.name),
    button_text: readText(sent.button_text),
  };
};

/** "15,118,110" as a colour; undefined for what is none. */
export const readChannels = (value: unknown) => {
  const channels = readText(value).split(',').map(Number);
  const isColor = channels.length === 3 && channels.every((channel) => channel >= 0 && channel <= 255);
  return isColor ? `rgb(${channels.join(',')})` : undefined;
};

/** A page that advertises one thing. */
export type Campaign = NonNullable<ReturnType<typeof readCampaign>>;

/** Undefined for a reply that advertises nothing. */
export const readCampaign = (value: unknown) => {
  const sent = readRecord(value);
  const campaign = {
    page_title: readText(sent.page_title),
    image_url: readText(sent.image_url),
    label: readText(sent.label),
    campaign_title: readText(sent.campaign_title),
    description: readText(sent.description),
    button_text: readText(sent.button_text),
    button_color: readChannels(sent.button_color),
    button_text_color: readChannels(sent.button_text_color),
    /** Address of a vector animation. */
    icon: readText(sent.icon),
    banner_destination: readText(sent.banner_destination),
  };
  return campaign.campaign_title || campaign.description || campaign.image_url ? campaign : undefined;
};

declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    banner: { url: string };
  }
}
