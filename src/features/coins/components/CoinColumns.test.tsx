/*
 * Draws two rows inside CoinColumns and compares the font sizes of their Toman prices before and
 * after live ticks.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { CoinModel } from '@/data/coins/coin';
import { CoinEventEmitter } from '@/data/live/events';

import { CoinColumns } from './CoinColumns';
import { CoinItem } from './CoinItem';

// Pins the window to a narrow 320 by 640, so that the sizes expected below do not depend on the
// test environment.
jest.mock('@/core/screen/portraitWindow', () => ({ getPortraitWindow: () => ({ width: 320, height: 640 }) }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

/**
 * Matches texts that end in a comma and three digits, such as 5,000, which leaves out the dollar
 * price of 2. The sizes come in the order of the rows.
 */
const getSizes = () =>
  screen.getAllByText(/,\d{3}$/).map(({ props }) => Number(StyleSheet.flatten(props.style).fontSize));

test('a column has one text size, which only a figure that outgrows it leaves', async () => {
  const coins = [5000, 123_456_789].map((toman, index) => CoinModel({ id: index + 1, symbol: 'A', usd: 2, toman }));
  await render(
    <CoinColumns coins={coins} marketKind="crypto">
      {coins.map((coin) => (
        <CoinItem key={coin.id} coin={coin} marketKind="crypto" />
      ))}
    </CoinColumns>,
    { wrapper },
  );
  expect(getSizes()).toEqual([10, 10]);
  // 1,234,567,890 is too long for the shared size, so the first row alone goes from 10 to 9.
  await act(() => CoinEventEmitter.emit('coin_update_1', { pirt: 1_234_567_890 }));
  expect(getSizes()).toEqual([9, 10]);
  // The second figure gets far shorter, yet stays at 10: a row may go below its column's size but
  // not above it.
  await act(() => CoinEventEmitter.emit('coin_update_2', { pirt: 5000 }));
  expect(getSizes()).toEqual([9, 10]);
});
