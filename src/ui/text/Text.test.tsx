import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { TextProvider, useText } from '@/core/screen/textSize';
import { updateAppSettings } from '@/core/settings/appSettings';
import { ThemeProvider } from '@/core/theme/theme';

import { Text } from './Text';

const wrapper = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

const getStyle = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test.each([
  [{}, 'default', 1, 14],
  [{ size: 13 }, 'large', 1, 15],
  [{ size: 12 }, 'small', 1.5, 15],
  [{ size: 12, fontScale: false }, 'default', 1.5, 12],
  [{ size: 12, style: { fontSize: 30 } }, 'default', 1, 12],
])('%j with the setting "%s" and the ratio %d is drawn at %d', async (props, defaultFontSize, ratio, fontSize) => {
  let setRatio: ReturnType<typeof useText>['setRatio'];
  const Sized = () => {
    ({ setRatio } = useText());
    return <Text {...props}>price</Text>;
  };
  await render(<Sized />, { wrapper: TextProvider });
  await act(() => {
    updateAppSettings({ defaultFontSize });
    setRatio?.(ratio);
  });
  expect(getStyle('price').fontSize).toBe(fontSize);
  await act(() => updateAppSettings({ defaultFontSize: 'default' }));
});

test.each([
  ['Hello!', 'ltr'],
  ['Bitcoin چیست؟', 'rtl'],
  ['؟!', 'rtl'],
])('on a Persian line %s runs %s', async (text, writingDirection) => {
  await render(<Text style={{ writingDirection: 'rtl', textAlign: 'right' }}>{text}</Text>);
  expect(getStyle(text)).toMatchObject({ writingDirection, textAlign: 'right' });
});

test('draws a Toman amount with its sign, and reads it out with its unit', async () => {
  await render(
    <>
      <Text toman tomanSymbolTestID="sign" style={{ margin: 4 }}>
        ۱۲۳٬۰۰۰ تومان
      </Text>
      <Text toman>{['12', 3]}</Text>
      <Text toman>۱۲ میلیون ت</Text>
    </>,
    { wrapper },
  );
  expect(StyleSheet.flatten(screen.getByLabelText('۱۲۳٬۰۰۰ تومان').parent?.props.style)).toMatchObject({ margin: 4 });
  expect(screen.getByTestId('sign', { includeHiddenElements: true })).toBeTruthy();
  expect(getStyle('۱۲۳٬۰۰۰')).toMatchObject({ writingDirection: 'ltr' });
  expect(screen.getByText('123')).toBeTruthy();
  expect(getStyle('\u2068۱۲\u2069 میلیون')).toMatchObject({ writingDirection: 'rtl' });
});

test.each(['۳ همت', '-'])('%s stays plain text', async (amount) => {
  await render(<Text toman>{amount}</Text>, { wrapper });
  expect(screen.getByText(amount)).toBeTruthy();
  expect(screen.queryByLabelText(/تومان/)).toBeNull();
});
