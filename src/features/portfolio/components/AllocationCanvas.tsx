import { Canvas, Line, Path, Skia, vec } from '@shopify/react-native-skia';

import type { Slice } from '../slices';

export type AllocationCanvasProps = {
  /** The diameter. */
  size: number;
  /** Of the ring; half the diameter makes it a full pie. */
  thickness: number;
  slices: readonly Slice[];
  /** Draws a line of this colour between neighbours. */
  separator?: string;
};

const stroke = { style: 'stroke' } as const;

const createArc = ({ start, sweep }: Slice, size: number, thickness: number) => {
  const box = Skia.XYWHRect(thickness / 2, thickness / 2, size - thickness, size - thickness);
  return Skia.PathBuilder.Make().addArc(box, start, sweep).build();
};

export const AllocationCanvas = ({ size, thickness, slices, separator }: AllocationCanvasProps) => {
  const middle = size / 2;
  const getRim = (angle: number) => {
    const radians = (angle * Math.PI) / 180;
    return vec(middle + middle * Math.cos(radians), middle + middle * Math.sin(radians));
  };
  return (
    <Canvas style={{ width: size, height: size }}>
      {slices.map((slice) => (
        <Path
          key={slice.start}
          {...stroke}
          path={createArc(slice, size, thickness)}
          strokeWidth={thickness}
          color={slice.color}
        />
      ))}
      {separator &&
        slices.length > 1 &&
        slices.map(({ start }) => (
          <Line key={start} p1={vec(middle, middle)} p2={getRim(start)} color={separator} strokeWidth={1} />
        ))}
    </Canvas>
  );
};
