export type LottieProps = {
  /** A vector animation as its parsed JSON. */
  animation: object;
  size: number;
};
