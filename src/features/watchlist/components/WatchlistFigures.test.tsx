/*
 * Renders the figures for a list of gold, of coins and of both, and checks the texts of the market
 * cap, volume and change cells. A total of 0 must read as a dash, and the note about dollars must
 * appear as soon as one asset is gold.
 */
import { render, screen } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { WatchListModel } from '../models';
import { WatchlistFigures } from './WatchlistFigures';

const gold = { id: 27502, name: 'Emami Gold Coin', type: 'commodity' };
const bitcoin = { id: 1, name: 'Bitcoin' };

test.each([
  ['gold', [gold], 0, '—', '1.5%به دلار'],
  ['coins', [bitcoin], 1.34e12, '$1.34T', '1.5%'],
  ['both', [bitcoin, gold], 1.34e12, '$1.34T', '1.5%به دلار'],
])('what is told of a list of %s', async (_assets, coins, total, sum, change) => {
  const sent = { market_cap: total, volume: total, price_change_percent: { '24h': 1.5 }, coins };
  await render(
    <LanguageProvider>
      <WatchlistFigures watchlist={WatchListModel(sent)} period="24h" />
    </LanguageProvider>,
    { wrapper: ThemeProvider },
  );
  // The parent holds label and figure together, which is why the expected texts begin with the
  // label.
  const cell = (label: string) => screen.getByText(label).parent;
  expect(cell('ارزش بازار')).toHaveTextContent(`ارزش بازار${sum}`);
  expect(cell('حجم معاملات')).toHaveTextContent(`حجم معاملات${sum}`);
  expect(cell('نوسان کل (24h)')).toHaveTextContent(`نوسان کل (24h)${change}`);
});
