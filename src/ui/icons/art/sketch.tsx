/*
 * A rising line on a pale disc, drawn with react-native-svg directly.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import type { IconProps } from '../icon';

/**
 * Only width, height and style are used; the 40 unit drawing is enlarged four times by default.
 */
export const sketch = ({ width = 160, height = 160, style }: IconProps) => (
  <Svg width={width} height={height} viewBox="0 0 40 40" style={style}>
    <Circle cx={20} cy={20} r={18} fill="#2DD4BF" opacity={0.18} />
    <Path
      d="M10 26l6-7 5 4 9-11"
      fill="none"
      stroke="#0F766E"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
