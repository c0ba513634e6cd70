/** Where a side of the cube stands: 0 faces the reader, -1 is the next one, 1 the one before. */
export const getCubeTransform = (place: number, width: number) => {
  'worklet';
  const turned = Math.min(1, Math.max(-1, place));
  // two neighbours turn about the edge that they share, which follows the finger
  const edge = (Math.sign(turned) * width) / 2;
  return [
    { perspective: 2 * width },
    { translateX: edge - turned * width },
    { rotateY: `${-turned * 90}deg` },
    { translateX: -edge },
  ];
};
