import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { processColor, StyleSheet, type TextStyle } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { lightPalette } from '@/core/theme/palettes';
import { ThemeProvider } from '@/core/theme/theme';

import { AnimatedPriceText } from './AnimatedPriceText';

const { COLOR_CHART_UP, COLOR_CHART_DOWN, COLOR_TEXT_500 } = lightPalette;

const draw = (props: ComponentProps<typeof AnimatedPriceText>) => (
  <LanguageProvider>
    <ThemeProvider>
      <AnimatedPriceText identityKey={1} {...props} />
    </ThemeProvider>
  </LanguageProvider>
);
type Drawn = { style: TextStyle; jestAnimatedStyle?: { value: TextStyle } };

const colorOf = (text: string) => {
  const { style, jestAnimatedStyle } = screen.getByText(text).props as Drawn;
  return processColor(jestAnimatedStyle?.value.color ?? StyleSheet.flatten(style)?.color);
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['a rise', { value: 101 }, COLOR_CHART_UP],
  ['a fall', { value: 99 }, COLOR_CHART_DOWN],
  ['the same price as text', { value: '100' }, COLOR_TEXT_500],
  ['another coin in a recycled row', { value: 101, identityKey: 2 }, COLOR_TEXT_500],
  ['a change without transition', { value: 101, transition: false }, COLOR_TEXT_500],
])('shows %s', async (_, next, color) => {
  const { rerender } = await render(draw({ value: 100, formattedValue: 'old' }));
  await rerender(draw({ formattedValue: 'new', ...next }));
  await act(async () => jest.advanceTimersByTime(100));
  expect(colorOf('new')).toBe(processColor(color));
  await act(async () => jest.advanceTimersByTime(1500));
  expect(colorOf('new')).toBe(processColor(COLOR_TEXT_500));
});

it('draws the Toman sign beside an amount, but not beside one in hemat', async () => {
  await render(draw({ value: 5, toman: true, formattedValue: '۱۲ تومان', tomanSymbolTestID: 'sign' }));
  expect(screen.getByText('۱۲')).toBeTruthy();
  expect(screen.getByLabelText('۱۲ تومان')).toBeTruthy();
  await screen.rerender(draw({ value: 5, toman: true, formattedValue: '۱۲ همت', tomanSymbolTestID: 'sign' }));
  expect(screen.getByText('۱۲ همت')).toBeTruthy();
  expect(screen.queryByTestId('sign', { includeHiddenElements: true })).toBeNull();
});
