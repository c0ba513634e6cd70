import type { PictureProps } from './Picture.types';

/** The image component draws itself three times for each picture in the browser, where the plain element does as well. */
export const Picture = ({ address, size, ...style }: PictureProps) => (
  <img
    key={address}
    src={address}
    alt=""
    loading="lazy"
    decoding="async"
    style={{ ...style, width: size, height: size, objectFit: 'contain' }}
  />
);
