import type { PictureProps } from './Picture.types';

export const Picture = ({ address, size, attempt, onFailure: _untold, ...style }: PictureProps) => (
  <div
    key={attempt}
    aria-hidden
    style={{
      ...style,
      width: size,
      height: size,
      flexShrink: 0,
      backgroundImage: `url(${JSON.stringify(address)})`,
      backgroundSize: 'contain',
      backgroundPosition: 'center',
      backgroundRepeat: 'no-repeat',
    }}
  />
);
