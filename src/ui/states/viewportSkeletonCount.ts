/** How many skeleton rows fill a list on its first load. */
export const viewportSkeletonCount = (viewportHeight: number, itemHeight: number) =>
  Math.max(5, Math.ceil(viewportHeight / itemHeight));
