const rounds = 15;

const fastest = (work: () => void) => {
  work(); // warms up
  let best = Infinity;
  for (let round = 0; round < rounds; round++) {
    const begun = performance.now();
    work();
    best = Math.min(best, performance.now() - begun);
  }
  return best;
};

/** Prints how long the work takes next to a plain baseline that does the same amount in the same process. */
export const compare = (name: string, work: () => void, baselineName: string, baseline: () => void) => {
  const [ours, plain] = [fastest(work), fastest(baseline)];
  console.log(
    `${name}: ${ours.toFixed(2)} ms · ${baselineName}: ${plain.toFixed(2)} ms · ratio ${(ours / plain).toFixed(2)}`,
  );
};
