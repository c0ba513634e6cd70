import type { LucideIcon } from 'lucide-react-native';

import { getPaint, getScaledStyle, type Icon, type IconProps } from './icon';

type Look = {
  size?: number;
  strokeWidth?: number;
  /** `fill` colours the inside, as in the heart of a like, rather than the lines. */
  closed?: boolean;
};

/** An icon of lines, which take the colour that the caller gives as `stroke`, `color` or `fill`. */
export const outline = (Drawing: LucideIcon, { size = 24, strokeWidth = 1.8, closed }: Look = {}): Icon =>
  function Outline({ stroke, color, fill, scaleX, scaleY, style, ...rest }: IconProps) {
    return (
      <Drawing
        width={size}
        height={size}
        strokeWidth={strokeWidth}
        {...rest}
        color={getPaint({ stroke, color, fill })}
        fill={(closed && fill) || 'none'}
        style={getScaledStyle({ scaleX, scaleY, style })}
      />
    );
  };
