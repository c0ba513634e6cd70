/** The pieces of the logo mark, later ones above earlier ones, in a square of 40 units. */
export const logoShapes: { d: string; box: [x: number, y: number, width: number, height: number] }[] = [
  { d: 'M16.66 0.3A20 20 0 1 1 16.66 39.7A19.75 19.75 0 0 0 16.66 0.3Z', box: [16.664, 0, 23.132, 39.98] },
];
