import type { LucideIconData } from 'lucide-react-native';

import { Circle, Ellipse, Line, Path, Polygon, Polyline, Rect, Svg } from '@/platform/svg';

import { getPaint, getScaledStyle, type Icon, type IconProps } from './icon';

type Look = {
  size?: number;
  strokeWidth?: number;
  /** `fill` colours the inside, as in the heart of a like, rather than the lines. */
  closed?: boolean;
};

const shapes = { circle: Circle, ellipse: Ellipse, line: Line, polygon: Polygon, polyline: Polyline, rect: Rect };

const isPath = ([tag]: LucideIconData['node'][number]) => tag === 'path';

/** All paths of a drawing as one, because each costs a view of its own. */
const joinPaths = ({ node }: LucideIconData) =>
  node
    .filter(isPath)
    // a path may begin with a relative move
    .map(([, { d }]) => `M0 0${String(d)}`)
    .join('');

const getShapes = ({ node }: LucideIconData) =>
  node.flatMap(([tag, { key, ...attributes }]) =>
    tag in shapes ? [{ Shape: shapes[tag as keyof typeof shapes], key: String(key), attributes }] : [],
  );

/** An icon of lines, which take the colour that the caller gives as `stroke`, `color` or `fill`. */
export const outline = (drawing: LucideIconData, { size = 24, strokeWidth = 1.8, closed }: Look = {}): Icon => {
  const path = joinPaths(drawing);
  const others = getShapes(drawing);
  return function Outline({ stroke, color, fill, scaleX, scaleY, style, ...rest }: IconProps) {
    return (
      <Svg
        width={size}
        height={size}
        viewBox="0 0 24 24"
        aria-hidden
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
        {...rest}
        stroke={getPaint({ stroke, color, fill })}
        fill={(closed && fill) || 'none'}
        style={getScaledStyle({ scaleX, scaleY, style })}
      >
        {path !== '' && <Path d={path} />}
        {others.map(({ Shape, key, attributes }) => (
          <Shape key={key} {...attributes} />
        ))}
      </Svg>
    );
  };
};
