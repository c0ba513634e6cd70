import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { HeaderBack } from './HeaderBack';

const wrapper = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

const calls: string[] = [];
const navigation = { goBack: () => calls.push('goBack') };
const onPressBack = () => calls.push('onPressBack');
beforeEach(() => calls.splice(0));

test.each([
  ['a form', () => <HeaderBack navigation={navigation} onPressBack={onPressBack} />, ['onPressBack', 'goBack']],
])('the back button of %s', async (_name, Header, expected) => {
  await render(<Header />, { wrapper });
  await userEvent.press(screen.getByRole('button'));
  expect(calls).toEqual(expected);
});
