/** A change in percent as it is written: one that reads "0.00%" is none. */
export const roundChange = (percent: number) => (Math.abs(percent) < 0.005 ? 0 : percent);
