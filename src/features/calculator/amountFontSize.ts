/** Long amounts are written smaller, so that all their digits are seen. */
export const getAmountFontSize = (shown: string) => {
  if (shown.length <= 11) return 20;
  return shown.length <= 14 ? 16 : 13;
};
