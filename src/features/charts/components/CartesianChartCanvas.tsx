/*
 * Draws chart lines on a Skia canvas, each with an optional area below it and optional colours by
 * value. Lines without points are dropped first, then SeriesLine draws the rest inside a clip that
 * widens from left to right. The cursors lie outside that clip, so the reveal never cuts the dot
 * under the finger. This module imports Skia directly, so ChartCanvas loads the library before
 * importing it.
 */
import { Canvas, Circle, Group, LinearGradient, Path, Skia, vec } from '@shopify/react-native-skia';
import { useEffect, useEffectEvent } from 'react';
import { Easing, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { colorToHexWithOpacity } from '@/core/utils/colors';

import type { ChartPath, ColorBand } from '../models';
import { findBand } from '../series/colorBands';
import type { ChartPress } from '../series/useChartPress';
import { REVEAL_MS } from './ChartMarks';
import { SeriesCursor } from './SeriesCursor';

export type CanvasProps = {
  lines: readonly ChartPath[];
  /** Of each line. */
  colors: readonly string[];
  width: number;
  height: number;
  press: ChartPress;
  /** Of the area's top below the line; 0 draws none. */
  areaOpacity: number;
  strokeWidth: number;
  /** Colour the line by its values. */
  multiColors?: readonly ColorBand[];
  /** Called when the drawing library has come and the lines are drawn. */
  onReady: () => void;
};

type LineProps = Omit<CanvasProps, 'lines' | 'colors' | 'press' | 'onReady'> & {
  points: ChartPath['points'];
  color: string;
};

const stroke = { style: 'stroke', strokeJoin: 'round', strokeCap: 'round' } as const;

/**
 * The line has to be built before the path is extended, or its stroke would also run down the
 * sides and along the bottom. For points (0, 10) and (50, 4) with bottom 100, the area goes on to
 * (50, 100) and (0, 100) and closes. At least one point is required; the callers see to that.
 */
const buildPaths = (points: ChartPath['points'], bottom: number) => {
  const path = Skia.PathBuilder.Make().addPoly([...points], false);
  const line = path.build();
  path.lineTo(points.at(-1)!.x, bottom).lineTo(points[0]!.x, bottom).close();
  return { line, area: path.build() };
};

/**
 * The colour gradient spans the full width, so each point's position is its x divided by width: x
 * 90 of 360 gives 0.25. A value outside the bands takes the line's own colour.
 */
const SeriesLine = ({ points, color, width, height, areaOpacity, strokeWidth, multiColors }: LineProps) => {
  const [point] = points;
  // A single point has no length to stroke, so it is shown as a dot.
  if (point && points.length === 1) return <Circle cx={point.x} cy={point.y} r={4} color={color} />;
  const { line, area } = buildPaths(points, height);
  return (
    <>
      {areaOpacity > 0 && (
        <Path path={area}>
          <LinearGradient
            start={vec(0, 0)}
            end={vec(0, height)}
            colors={[colorToHexWithOpacity(color, areaOpacity), colorToHexWithOpacity(color, 0)]}
          />
        </Path>
      )}
      <Path path={line} {...stroke} strokeWidth={strokeWidth} color={color}>
        {multiColors && (
          <LinearGradient
            start={vec(0, 0)}
            end={vec(width, 0)}
            colors={points.map(({ usdPriceNumber }) => findBand(multiColors, usdPriceNumber)?.color ?? color)}
            positions={points.map(({ x }) => x / width)}
          />
        )}
      </Path>
    </>
  );
};

/** Draws the lines of a chart from left to right, and the finger's dot on each of them. */
export const CartesianChartCanvas = ({ lines, colors, press, onReady, ...plot }: CanvasProps) => {
  const { width, height } = plot;
  const revealed = useSharedValue(0);
  // Derived from the shared value, so the clip follows the animation without React rendering
  // again. At 0.5 and a width of 360 it shows the left 180.
  const visible = useDerivedValue(() => Skia.XYWHRect(0, 0, revealed.get() * width, height));

  // The effect compares lines by identity, so a parent that builds a new array on each render
  // would restart the reveal each time. Setting 0 first makes new lines start from the left edge,
  // even if the last reveal was still running.
  useEffect(() => {
    if (lines.length === 0) return;
    revealed.set(0);
    revealed.set(withTiming(1, { duration: REVEAL_MS, easing: Easing.out(Easing.cubic) }));
  }, [lines, revealed]);

  // Lets the effect run once after mounting and still call the latest onReady, without a new
  // callback setting it off again.
  const reportReady = useEffectEvent(onReady);
  useEffect(() => reportReady(), []);

  // Key and colour come from the index before empty lines are dropped, so a line keeps its colour
  // when the one before it is empty. A line without a colour is black.
  const drawn = lines.flatMap(({ points }, index) =>
    points.length > 0 ? [{ key: index, points, color: colors[index] ?? '#000000' }] : [],
  );
  return (
    <Canvas style={{ width, height }}>
      <Group clip={visible}>
        {drawn.map(({ key, ...line }) => (
          <SeriesLine key={key} {...line} {...plot} />
        ))}
      </Group>
      {drawn.map(({ key, ...line }) => (
        <SeriesCursor key={key} {...line} press={press} />
      ))}
    </Canvas>
  );
};
