/** A promotion as the server sends it: a ready-made picture, or the parts of a strip that the app composes. */
export type StickyBanner = {
  /** Exactly `true` for the picture in `gif`. */
  is_gif?: unknown;
  gif?: string | null;
  /** What a press opens; when empty, `image_url`. */
  banner_destination?: string | null;
  image_url?: string | null;
  bg_color?: string | null;
  logo_url?: string | null;
  title?: string | null;
  name?: string | null;
  button_text?: string | null;
};
