/** The measures of the chart at the top of a portfolio, which its placeholder shares. */
export const CHART_BLOCK = {
  height: 350,
  header: 135,
  /** Room for the mark of the lowest value. */
  footer: 30,
  ranges: 30,
};
