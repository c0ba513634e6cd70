import { Image } from 'expo-image';

import type { PictureProps } from './Picture.types';

/** A small picture, for lists in which every view counts. */
export const Picture = ({ address, size, onFailure, attempt: _uncounted, ...style }: PictureProps) => (
  <Image
    source={address}
    recyclingKey={address}
    contentFit="contain"
    onError={onFailure}
    style={[style, { width: size, height: size, overflow: 'hidden' }]}
  />
);
