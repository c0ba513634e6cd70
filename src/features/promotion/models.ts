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
