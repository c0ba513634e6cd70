/*
 * Sends one history row through createGraphPaths and checks the text MinMax puts at the resulting
 * point.
 */
import { render, screen } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { ChartTypes } from '../kinds';
import { createGraphPaths } from '../series/graphPath';
import type { ChartPress } from '../series/useChartPress';
import { MinMax } from './MinMax';

/**
 * MinMax reads only gestureActive from it; false means no finger, so the mark is visible.
 */
const press = { x: { get: () => 0 }, gestureActive: { get: () => false } } as ChartPress;

// In currency 2 the price is multiplied by the rate: 0.52 * 100000 = 52,000. In 3 the small ₄
// counts the zeros after the point. A category wins over the currency: the last row passes 3 and
// still reads as percent.
test.each([
  [1, '', '$0.52'],
  [2, '', '۵۲,۰۰۰'],
  [3, '', '0.0₄1234'],
  [3, 'dominance', '0.52%'],
])('in the currency %d with the category "%s" a mark reads %s', async (basePriceIndex, category, text) => {
  const plot = {
    chartType: ChartTypes.CoinType,
    basePriceIndex: category ? 1 : basePriceIndex,
    category,
    width: 300,
    height: 100,
  };
  const [line] = createGraphPaths({ charts: [{ color: '', history: [[1, 0.52, '100000', '0.00001234']] }], ...plot });
  await render(
    <LanguageProvider>
      <ThemeProvider>
        <MinMax
          min_max={line!.points[0]!}
          is_min
          width={300}
          press={press}
          basePriceIndex={basePriceIndex}
          coinChartType={category}
        />
      </ThemeProvider>
    </LanguageProvider>,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
