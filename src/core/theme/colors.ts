// Colours outside the palettes, the same in both themes.
export const soodColor = '#14d199';
export const soodColorOpacity = '#37c597';
export const zararColor = '#f24343';
export const zararColorOpacity = '#de5668';
export const loadingColor = '#29d0d0';
export const chartColor = '#1d80cf';
export const soodColorProfit = '#22b678';
export const soodColorOpacityProfit = '#2dc696';
export const zararColorProfit = '#d6233a';
export const zararColorOpacityProfit = '#e05466';
export const btcColor = '#f89d30';
export const topHeaderMainFinish = '#449164';
export const startGradientHeader = '#3DD6BF';
export const finishGradientHeader = '#1D8575';
