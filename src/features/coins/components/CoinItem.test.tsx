/*
 * Checks the behaviour of a coin's row: live prices, the press that opens the coin, the long press
 * that hands it over and the buy button. show draws the row with a mocked navigate and returns
 * redraw, which draws it again with changed props. Ticks go through CoinEventEmitter and reach the
 * row by the id of the bitcoin record.
 */
import { act, render, screen, userEvent, within } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { CoinModel } from '@/data/coins/coin';
import { CoinEventEmitter } from '@/data/live/events';
import type { Navigation } from '@/ui/navigation/routes';

import { CoinItem } from './CoinItem';

const wrapper = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

const bitcoin = CoinModel({ id: 1, name: 'Bitcoin', symbol: 'BTC', slug: 'bitcoin', usd: 100, toman: 5000 });

type Props = Partial<ComponentProps<typeof CoinItem>>;

const show = async (props: Props = {}) => {
  const navigate = jest.fn();
  // The cast hides that navigate is the one method here; a row that called another would throw.
  const navigation = { navigate } as unknown as Navigation;
  // changed is spread last and so wins over the first props. navigation stays the same object
  // across redraws, so it gives the row no reason to draw again.
  const row = (changed: Props = {}) => <CoinItem coin={bitcoin} navigation={navigation} {...props} {...changed} />;
  await render(row(), { wrapper });
  return { navigate, redraw: (changed: Props) => screen.rerender(row(changed)) };
};

/**
 * The comma after the name ties the pattern to the row's spoken label, which goes on with the
 * price and the change.
 */
const bitcoinRow = () => screen.getByRole('button', { name: /^Bitcoin, / });

/**
 * The event name ends in the coin's id, 1. act lets the state updates finish before the next
 * check.
 */
const tick = (data: object) => act(() => CoinEventEmitter.emit('coin_update_1', data));

test('a tick changes the price, and the long press hands over the newest record and operation', async () => {
  const [former, newest] = [jest.fn(), jest.fn()];
  const { redraw } = await show({ onOpenBookmarkModal: former });
  // The row shows the 24h change by default, so p24h appears as −4.00% while p1h changes the
  // record unseen.
  await tick({ pusd: 120, p1h: 2, p24h: -4 });
  expect(screen.getByText('$120')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Bitcoin, $120, −4.00%' })).toBeTruthy();

  // nothing that the row shows changes, so its body is not drawn again
  await redraw({ onOpenBookmarkModal: newest });
  // The long press has to hand over 3 for the hour, not the 2 of the tick that last changed the
  // display.
  await tick({ p1h: 3 });
  await userEvent.longPress(bitcoinRow());
  expect(former).not.toHaveBeenCalled();
  expect(newest).toHaveBeenCalledWith(expect.objectContaining({ usd: 120, price_change_percent_1h: 3 }));
});

// Only the gold row passes its marketKind on to the page. Its fa_name is set to Bitcoin too, so
// that the label fits the pattern below.
test.each<[string, Props, unknown]>([
  ['a plain row', {}, { idOrSlug: 1 }],
  ['a coin of the market table', { marketKind: 'crypto' }, { idOrSlug: 1 }],
  [
    'gold',
    { marketKind: 'gold', coin: { ...bitcoin, name: 'Bitcoin', fa_name: 'Bitcoin' } },
    { idOrSlug: 1, marketKind: 'gold' },
  ],
])('a press on %s opens the coin', async (_row, props, params) => {
  const { navigate } = await show(props);
  await userEvent.press(screen.getByRole('button', { name: /^(BTC|Bitcoin), / }));
  expect(navigate).toHaveBeenCalledWith('CoinDetail', params);
});

test('the way to buy is a button beside the row, where screen readers find it', async () => {
  const { navigate } = await show({ marketKind: 'crypto' });
  const buy = screen.getByRole('button', { name: 'خرید BTC' });
  // A button nested in another accessible element can be out of reach for a screen reader, so the
  // row must not contain one.
  expect(within(screen.getByRole('button', { name: /^BTC, / })).queryByRole('button')).toBeNull();
  await userEvent.press(buy);
  // Comparing the whole list of calls also proves that the press did not open the coin as well.
  expect(navigate.mock.calls).toEqual([['BestPriceBuyCoins', { slug: 'bitcoin' }]]);
});

test('a coin without market data opens nothing, but can be taken off a watchlist', async () => {
  const onOpenBookmarkModal = jest.fn();
  const { navigate, redraw } = await show({ coin: { ...bitcoin, deprecated: true }, onOpenBookmarkModal });
  await userEvent.press(bitcoinRow());
  await userEvent.longPress(bitcoinRow());
  expect(navigate).not.toHaveBeenCalled();
  expect(onOpenBookmarkModal).not.toHaveBeenCalled();
  // The price is withheld too, although the record still holds usd: 100.
  expect(screen.queryByText('$100')).toBeNull();

  // enableLogPress lifts the block on the long press. The count of 1 shows that the earlier long
  // press was ignored, not merely delayed.
  await redraw({ enableLogPress: true });
  await userEvent.longPress(bitcoinRow());
  expect(onOpenBookmarkModal).toHaveBeenCalledTimes(1);
});
