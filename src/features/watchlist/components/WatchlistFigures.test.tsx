import { render, screen } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { WatchListModel } from '../models';
import { WatchlistFigures } from './WatchlistFigures';

test.each([
  ['gold', 0, '—'],
  ['coins', 1.34e12, '$1.34T'],
])('the market cap and the volume of a list of %s', async (_assets, total, text) => {
  const watchlist = WatchListModel({ watchlist_id: 1, market_cap: total, volume: total });
  await render(
    <LanguageProvider>
      <WatchlistFigures watchlist={{ ...watchlist, created_date: '2027-01-02' }} period="24h" />
    </LanguageProvider>,
    { wrapper: ThemeProvider },
  );
  const cells = screen.getAllByText(/بازار|معاملات/).map(({ parent }) => parent);
  expect(cells).toHaveLength(2);
  for (const cell of cells) expect(cell).toHaveTextContent(new RegExp(`${text.replace('$', '\\$')}$`));
});
