/** A hair less than their share: phones break a row whose cells add up to more than it. */
export const getCellsWidth = (cells: number, columns: number) => `${(99.9 / columns) * cells}%` as const;

export const getCellHeight = (fontSize: number) => Math.round(fontSize * 3.15);
