/** The tab under a point of the tab row; both edges of the row are inside. */
export const tabAtPoint = (x: number, y: number, width: number, height: number, count: number) => {
  'worklet';
  if (width <= 0 || count <= 0 || x < 0 || x > width || y < 0 || y > height) return undefined;
  return Math.min(count - 1, Math.floor(x / (width / count)));
};
