/** Texts that ask to shrink wrap onto a second line instead: small print is worse than one more line. */
export const textFitProps = (adjustsFontSizeToFit?: boolean, numberOfLines = 1) =>
  adjustsFontSizeToFit ? { adjustsFontSizeToFit: false, numberOfLines: Math.max(2, numberOfLines) } : {};
