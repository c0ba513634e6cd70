/*
 * Drives the converter as a user does, by typing into both fields, switching the currency and
 * receiving a live price. The first test is one continuous story, so each expectation builds on
 * the steps before it.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { publishSocketPrice } from '@/data/live/livePrices';

import { CoinCompactConverter } from './CoinCompactConverter';

/**
 * Live prices are published by coin id, so the tests use different ids.
 */
const open = (coin: { id: number; usd: number; toman: number }) =>
  render(
    <LanguageProvider>
      <ThemeProvider>
        <CoinCompactConverter coin={{ symbol: 'BTC', ...coin }} />
      </ThemeProvider>
    </LanguageProvider>,
  );

const read = (label: string) => screen.getByLabelText(label).props.value as string;
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('converts both ways at the live price, and leaves what was typed', async () => {
  // The converter opens with one coin, hence the full price in the money field.
  await open({ id: 1, usd: 25.5, toman: 3_000_000 });
  expect(read('تومان')).toBe('3,000,000');

  // Persian digits and the Persian decimal sign are accepted: 1.5 × 3,000,000 = 4,500,000.
  await type('BTC واحد', '۱٫۵');
  expect([read('BTC واحد'), read('تومان')]).toEqual(['1.5', '4,500,000']);

  await type('تومان', '۱۰۰٬۰۰۰');
  expect(read('BTC واحد')).toBe('0.033333333333');
  // Money was typed last, so it stays and the coins move: 100,000 / 4,000,000 = 0.025.
  await act(() => void publishSocketPrice(1, { pusd: 50, pirt: 4_000_000 }));
  expect([read('BTC واحد'), read('تومان')]).toEqual(['0.025', '100,000']);

  // A change of currency keeps the coins and reworks the money: 0.025 × 50 = 1.25.
  await userEvent.press(screen.getByRole('button', { name: 'دلار' }));
  expect([read('BTC واحد'), read('دلار')]).toEqual(['0.025', '1.25']);
  // Clearing one field empties the other and doesn't leave a 0.
  await type('دلار', '');
  expect(read('BTC واحد')).toBe('');
});

test('without a price nothing is worked out', async () => {
  await open({ id: 2, usd: 0, toman: 0 });
  expect(screen.getByLabelText('تومان').props).toMatchObject({ value: '', placeholder: '—' });
});

test('a coin that costs less than one Toman is not free', async () => {
  await open({ id: 3, usd: 0.000001, toman: 0.118 });
  expect(read('تومان')).toBe('0.118');
});
