import { Image } from 'expo-image';

import type { PictureProps } from './Picture.types';

/** A small picture, for lists in which every view counts. */
export const Picture = ({ address, size, ...style }: PictureProps) => (
  <Image
    source={address}
    recyclingKey={address}
    contentFit="contain"
    style={[style, { width: size, height: size, overflow: 'hidden' }]}
  />
);
