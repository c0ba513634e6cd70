// Colours outside the palettes, the same in both themes.
export const soodColor = '#14d199';
