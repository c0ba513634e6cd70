/** A change in percent as it is written: one that reads "0.00%", as all below 0.01 do, is none. */
export const roundChange = (percent: number) => (Math.abs(percent) < 0.01 ? 0 : percent);
