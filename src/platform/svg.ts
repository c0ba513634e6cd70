import type { Component, ComponentClass } from 'react';
import * as Library from 'react-native-svg';

/**
 * An element of a drawing that nobody presses itself. The library makes thirty functions for the touches of each one,
 * and the first frame draws a hundred.
 */
const still =
  <Props extends object>(Element: ComponentClass<Props>) =>
  (props: Props) =>
    (Element.prototype as Component<Props>).render.call({
      props: { ...Element.defaultProps, ...props },
      refMethod: () => {},
    });

export const Svg = still(Library.default);
export const Circle = still(Library.Circle);
export const Ellipse = still(Library.Ellipse);
export const G = still(Library.G);
export const Line = still(Library.Line);
export const Path = still(Library.Path);
export const Polygon = still(Library.Polygon);
export const Polyline = still(Library.Polyline);
export const Rect = still(Library.Rect);
