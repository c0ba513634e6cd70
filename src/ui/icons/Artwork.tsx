import type { ReactNode } from 'react';

import { Svg } from '@/platform/svg';

import { getScaledStyle, type IconProps } from './icon';

type ArtworkProps = IconProps & { viewBox: string; children: ReactNode };

/** The box of an own drawing. Its parts name their colours: the caller's never leak into them. */
export const Artwork = ({ scaleX, scaleY, style, ...rest }: ArtworkProps) => (
  <Svg {...rest} fill="none" stroke="none" style={getScaledStyle({ scaleX, scaleY, style })} />
);
