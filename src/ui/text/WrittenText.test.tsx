import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { LanguageProvider } from '@/core/language/language';

import { WrittenText } from './WrittenText';

test.each([
  ['BTC to $70,000, really?!', {}, 'ltr', 'right'],
  ['BTC to $70,000, really?!', { takesItsSide: true }, 'ltr', 'left'],
  ['BTC به ۷۰٬۰۰۰ دلار می‌رسد؟!', {}, 'rtl', 'right'],
  ['?!', {}, 'rtl', 'right'],
])('among Persian texts "%s" with %j runs %s at the %s', async (text, props, writingDirection, textAlign) => {
  await render(<WrittenText {...props}>{text}</WrittenText>, { wrapper: LanguageProvider });
  const { style } = screen.getByText(text, { exact: false }).props;
  expect(StyleSheet.flatten(style)).toMatchObject({ writingDirection, textAlign });
});
