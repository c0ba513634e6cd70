import type { PictureProps } from './Picture.types';

/** As a background the picture changes without a new element, and the former one is gone at once. */
export const Picture = ({ address, size, borderRadius, backgroundColor }: PictureProps) => (
  <div
    style={{
      width: size,
      height: size,
      borderRadius,
      background: `${backgroundColor ?? ''} url(${JSON.stringify(address)}) center / contain no-repeat`,
    }}
  />
);
