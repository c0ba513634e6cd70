import type { ReactNode } from 'react';

import { Rect } from '@/platform/svg';

import { Artwork } from '../Artwork';
import type { IconProps } from '../icon';
import { ink } from './ink';

/** A small drawing on a soft square, 40 units wide. */
export const Tile = ({ tint = ink.mint, children, ...props }: IconProps & { tint?: string; children: ReactNode }) => (
  <Artwork width={40} height={40} viewBox="0 0 40 40" {...props}>
    <Rect width={40} height={40} rx={12} fill={tint} opacity={0.17} />
    {children}
  </Artwork>
);
