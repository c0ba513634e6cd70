export type Precision = 'high' | 'medium' | 'low' | 'auto';

export type PrecisionRule = {
  /** fraction digits kept after the zeros that open the fraction */
  kept: number;
  /** the most fraction digits written, those zeros counted */
  limit: number;
  /** half up; otherwise the rest is cut off */
  rounds: boolean;
  /** unit letters for large values, counted zeros for tiny ones */
  isCompact: boolean;
  /** zeros after the point when no fraction is shown */
  fixedZeros: number;
};

const rule = (kept: number, limit: number, rest: Partial<PrecisionRule> = {}): PrecisionRule => ({
  kept,
  limit,
  rounds: false,
  isCompact: false,
  fixedZeros: 0,
  ...rest,
});

const rounds = { rounds: true };
const compact = { rounds: true, isCompact: true };

/** From the first rule's power of ten on, one rule for each further power. */
type Bands = { below: PrecisionRule; from: number; rules: PrecisionRule[]; thousands: PrecisionRule[] };

const high: Bands = {
  below: rule(4, 33),
  from: 0,
  rules: [rule(3, 3, rounds), rule(2, 2, rounds), rule(2, 2, rounds), rule(1, 1, rounds)],
  thousands: [rule(0, 0, rounds)],
};

const medium: Bands = {
  below: rule(4, 33, { isCompact: true }),
  from: -4,
  rules: [rule(4, 7), rule(3, 5), rule(2, 3), rule(1, 1), rule(3, 3), rule(2, 2), rule(1, 1)],
  thousands: [rule(2, 2, compact), rule(1, 1, compact), rule(0, 0, compact)],
};

const low: Bands = {
  below: rule(0, 2, { rounds: true, fixedZeros: 2 }),
  from: -2,
  rules: [
    rule(1, 2, rounds),
    rule(2, 2, rounds),
    rule(2, 2, { rounds: true, fixedZeros: 2 }),
    rule(1, 1, { rounds: true, fixedZeros: 1 }),
    rule(0, 0, rounds),
  ],
  thousands: [rule(1, 1, compact), rule(0, 0, compact), rule(0, 0, compact)],
};

const choose = (precision: Precision, magnitude: number, isPercent: boolean) => {
  if (precision === 'medium') return medium;
  if (precision === 'low') return low;
  if (precision !== 'auto') return high;
  if (isPercent) return low;
  return magnitude >= -4 && magnitude < 11 ? high : medium;
};

/** The magnitude is the power of ten of the first digit: 3 for 1,000 to 9,999, -1 for 0.1; -Infinity for zero. */
export const getPrecisionRule = (precision: Precision, magnitude: number, isPercent: boolean) => {
  const { below, from, rules, thousands } = choose(precision, magnitude, isPercent);
  if (magnitude < from) return below;
  return rules[magnitude - from] ?? thousands[magnitude % thousands.length] ?? below;
};
