/*
 * Times the app's number formatter against Intl.NumberFormat on the same values. Some lists hold
 * 100,000 generated numbers, one only 20 in turn, which shows what repeated values cost.
 */
import { getNumberFormatter } from '@/core/numbers/formatters';
import type { NumberFormatOptions } from '@/core/numbers/numberFormatter';

import { compare } from '../measure';

const COUNT = 100_000;

// the same prices in every run, from tiny to large as on the market
let seed = 1;
/**
 * Each seed follows from the last, starting at 1. The product stays far below 2^53 and so exact,
 * and the result lies strictly between 0 and 1.
 */
const random = () => {
  seed = (seed * 48271) % 2147483647;
  return seed / 2147483647;
};
/**
 * The power of ten runs from -5 to 7, so small prices are as frequent as large ones.
 */
const prices = Array.from({ length: COUNT }, () => Number((random() * 10 ** (random() * 12 - 5)).toPrecision(8)));
const tomanPrices = prices.map((price) => price * 85_000);
const volumes = prices.map((price) => price * 1e6);
const repeated = Array.from({ length: COUNT }, (_, index) => prices[index % 20] ?? 0);

const formatAll = (values: number[], format: (value: number) => string) => () => {
  // Adding up the lengths uses every result, so the formatting cannot be skipped as idle work.
  let length = 0;
  for (const value of values) length += format(value).length;
  if (length === 0) throw new Error('Nothing was formatted');
};

const compareWithPlatform = (
  name: string,
  values: number[],
  options: NumberFormatOptions,
  language: string,
  platformOptions: Intl.NumberFormatOptions,
) => {
  // Both formatters are made before the timing, which therefore leaves out their setup.
  const ours = getNumberFormatter(options);
  const platform = new Intl.NumberFormat(language, platformOptions);
  compare(
    name,
    formatAll(values, (value) => ours.toPlainString(value)),
    'Intl.NumberFormat',
    formatAll(values, (value) => platform.format(value)),
  );
};

export const measureNumbers = () => {
  const dollars = { style: 'currency', currency: 'USD', maximumFractionDigits: 4 } as const;
  compareWithPlatform('new dollar prices', prices, { template: 'usd', precision: 'auto' }, 'en', dollars);
  compareWithPlatform('20 dollar prices in turn', repeated, { template: 'usd' }, 'en', dollars);
  compareWithPlatform('new Toman prices', tomanPrices, { language: 'fa', template: 'irt', precision: 'auto' }, 'fa', {
    maximumFractionDigits: 4,
  });
  compareWithPlatform('new shortened volumes', volumes, { precision: 'medium' }, 'en', {
    notation: 'compact',
    maximumSignificantDigits: 3,
  });
};
