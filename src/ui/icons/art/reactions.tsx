/*
 * Reaction icons on a 24 unit grid. The laughing and the crying one hand their features to a
 * shared Face, which paints them over its gold disc; the heart and the hand draw straight into
 * Artwork. Size and viewBox are defaults that a caller's props can replace.
 */
import type { ReactNode } from 'react';

import { Circle, Path, Rect } from '@/platform/svg';

import { Artwork } from '../Artwork';
import type { IconProps } from '../icon';
import { ink } from './ink';

const FEATURES = '#6B4410';

/**
 * The disc's radius of 11 leaves a margin of 1 on each side. children is taken out of the props,
 * so that it can follow the disc and its shade instead of being passed on with the spread.
 */
const Face = ({ children, ...props }: IconProps & { children: ReactNode }) => (
  <Artwork width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Circle cx={12} cy={12} r={11} fill={ink.gold} />
    <Path d="M17 2.3A11 11 0 0 1 9 22.6A13.5 13.5 0 0 0 17 2.3Z" fill={ink.amber} opacity={0.35} />
    {children}
  </Artwork>
);

/**
 * The tongue must come after the mouth it lies in. The tears mirror each other around x 12, so
 * matching x values add up to 24, such as 3.8 and 20.2.
 */
export const LaughReact = (props: IconProps) => (
  <Face {...props}>
    <Path d="M5.5 9.8L9.3 8.6M18.5 9.8L14.7 8.6" stroke={FEATURES} strokeWidth={1.9} strokeLinecap="round" />
    <Path d="M5.8 12.8H18.2C18.2 16.6 15.5 19.3 12 19.3C8.5 19.3 5.8 16.6 5.8 12.8Z" fill={FEATURES} />
    <Path d="M8.2 17.7C9.2 16.3 14.8 16.3 15.8 17.7A6.2 6.2 0 0 1 8.2 17.7Z" fill={ink.coral} />
    <Path
      d="M3.8 11.5C2.3 13.2 1.9 14.6 2.9 15.5C4 16.3 5 15.2 4.9 13.7ZM20.2 11.5C21.7 13.2 22.1 14.6 21.1 15.5C20 16.3 19 15.2 19.1 13.7Z"
      fill="#5BB8F5"
    />
  </Face>
);

/**
 * The tears end higher on their outer side, at 19 against 20.3, to stay within the round edge.
 */
export const CryReact = (props: IconProps) => (
  <Face {...props}>
    <Path
      d="M5.8 9.2C6.8 10.3 8.6 10.3 9.6 9.2M14.4 9.2C15.4 10.3 17.2 10.3 18.2 9.2"
      stroke={FEATURES}
      strokeWidth={1.8}
      strokeLinecap="round"
    />
    <Path
      d="M8.5 17.8C9.2 15.2 14.8 15.2 15.5 17.8Z"
      fill={FEATURES}
      stroke={FEATURES}
      strokeWidth={1}
      strokeLinejoin="round"
    />
    <Path d="M6.2 11.8H9.2V20.3A3 3 0 0 1 6.2 19ZM14.8 11.8H17.8V19A3 3 0 0 1 14.8 20.3Z" fill="#5BB8F5" />
  </Face>
);

/**
 * The halves mirror around x 12, meeting at 5.4 above and 21.5 below.
 */
export const HeartReact = (props: IconProps) => (
  <Artwork width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Path
      d="M12 21.5C4.5 16.5 1.3 12.5 1.3 8.4C1.3 5 3.9 2.5 7 2.5C9.1 2.5 11 3.6 12 5.4C13 3.6 14.9 2.5 17 2.5C20.1 2.5 22.7 5 22.7 8.4C22.7 12.5 19.5 16.5 12 21.5Z"
      fill="#F0525F"
    />
    <Path d="M4.5 8.5C4.5 6.8 5.5 5.7 7 5.5" stroke="#FFC2C2" strokeWidth={1.9} strokeLinecap="round" />
  </Artwork>
);

/**
 * The shade repeats the right edge of the hand's outline, so a change to one needs the same change
 * in the other.
 */
export const HateReact = (props: IconProps) => (
  <Artwork width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Path
      d="M8.5 3H17C18.6 3 19.7 4 20 5.3L21.5 11.8C21.9 13.6 20.7 15 19 15H14.5L15.2 19C15.5 20.7 14.5 22 13 22C12.3 22 11.8 21.6 11.5 21L8.5 14Z"
      fill={ink.gold}
      stroke={ink.gold}
      strokeWidth={1}
      strokeLinejoin="round"
    />
    <Path
      d="M14.5 15H19C20.7 15 21.9 13.6 21.5 11.8L20 5.3C19.7 4 18.6 3 17 3H15C17 7 17 11.5 14.5 15Z"
      fill={ink.amber}
      opacity={0.45}
    />
    <Rect x={2.5} y={2.5} width={5} height={12.5} rx={1.8} fill={ink.teal} />
  </Artwork>
);
