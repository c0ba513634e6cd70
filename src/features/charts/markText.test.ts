import { en } from '@/core/language/en';

import { ChartTypes } from './kinds';
import { describeMarks } from './markText';
import type { ChartHistoryPoint } from './models';
import { createGraphPaths } from './series/graphPath';

test.each<[basePriceIndex: number, category: string, history: ChartHistoryPoint[], spoken: string]>([
  [
    2,
    '',
    [
      [1, 100, '1300000'],
      [2, 100, '1210000'],
    ],
    'Highest 130M Toman, Lowest 121M Toman',
  ],
  // on a calm day the short forms are alike
  [
    2,
    '',
    [
      [1, 100, '1053430'],
      [2, 100, '1051200'],
    ],
    'Highest 105,343,000 Toman, Lowest 105,120,000 Toman',
  ],
  [
    1,
    'market_cap',
    [
      [1, 2.3121e12],
      [2, 2.3119e12],
    ],
    'Highest $2,312,100,000,000, Lowest $2,311,900,000,000',
  ],
  [
    1,
    'dominance',
    [
      [1, 54.24],
      [2, 54.21],
    ],
    'Highest 54.24%, Lowest 54.21%',
  ],
])('both marks in the currency %d of the category "%s"', (basePriceIndex, category, history, spoken) => {
  const plot = { chartType: ChartTypes.CoinType, basePriceIndex, category, width: 300, height: 100 };
  const [line] = createGraphPaths({ charts: [{ color: '', history }], ...plot });
  expect(describeMarks(line!, { texts: en, language: 'en', category })).toBe(spoken);
});
