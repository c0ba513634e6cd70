import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

/** What every drawing accepts. Whatever is not given falls back to the drawing's own size and colours. */
export type IconProps = Pick<
  SvgProps,
  | 'accessibilityLabel'
  | 'accessible'
  | 'color'
  | 'fill'
  | 'height'
  | 'onPress'
  | 'opacity'
  | 'pointerEvents'
  | 'stroke'
  | 'strokeWidth'
  | 'style'
  | 'testID'
  | 'width'
> & {
  /** Scales the artwork about the centre of its box. */
  scaleX?: number;
  scaleY?: number;
};

export type Icon = ComponentType<IconProps>;

/** Readable on both themes, for callers that give no colour. */
const NEUTRAL_COLOR = '#7C8899';

/** The colour of a drawing in one colour, by whichever name the caller gives it. */
export const getPaint = ({ stroke, color, fill }: IconProps) =>
  stroke ?? color ?? (fill === 'none' || fill === 'transparent' ? undefined : fill) ?? NEUTRAL_COLOR;

export const getScaledStyle = ({ scaleX = 1, scaleY = 1, style }: IconProps) =>
  scaleX === 1 && scaleY === 1 ? style : [style, { transform: [{ scaleX }, { scaleY }] }];
