import { NavigationContext } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { ToastProvider, useToast } from './toast';
import type { Toast } from './ToastView';
import { useFailureToast } from './useFailureToast';

let toast: Toast = () => {};
let failRenewal: (failedAt: number) => void = () => {};
const Screen = () => {
  const current = useToast();
  const [failedAt, setFailedAt] = useState(0);
  useFailureToast({ failedAt, message: `Old data ${failedAt}`, type: 'warning' });
  useEffect(() => {
    toast = current;
    failRenewal = setFailedAt;
  }, [current]);
  return null;
};

let isInFront = true;
const page = { isFocused: () => isInFront } as ComponentProps<typeof NavigationContext>['value'];

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <LanguageProvider>
      <ThemeProvider>
        <ToastProvider>
          <NavigationContext value={page}>
            <Screen />
          </NavigationContext>
        </ToastProvider>
      </ThemeProvider>
    </LanguageProvider>,
  );
});
afterEach(() => jest.useRealTimers());

const show = (options: Parameters<Toast>[0]) => act(() => toast(options));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const isShown = () => {
  const { transform } = screen.getByTestId('toast').props.style as { transform: [{ translateY: number }] };
  return transform[0].translateY === 0;
};
const press = (name: string) =>
  userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByRole('button', { name }));

test('a toast stays for the time that its text takes to read, then leaves no button behind', async () => {
  expect(screen.queryByRole('button')).toBeNull();
  await show({ message: { name: ['One', 'Two'], code: 'Three' } });
  expect(screen.getByText('One\nTwo\nThree')).toBeTruthy();
  await pass(300);
  expect(isShown()).toBe(true);
  await pass(2800);
  expect(isShown()).toBe(true);
  await pass(300);
  expect(isShown()).toBe(false);
  expect(screen.queryByRole('button')).toBeNull();
});

test('iPhones, which take no notice of live regions, are told what to read out', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await show({ message: ['Saved', 'Sent'] });
  expect(announce).toHaveBeenLastCalledWith('Saved\nSent', { queue: true });
});

test('a newer toast has its own full time', async () => {
  await show({ message: 'First' });
  await pass(2900);
  await show({ message: 'Second' });
  expect(screen.queryByText('First')).toBeNull();
  await pass(2900);
  expect(isShown()).toBe(true);
  await pass(600);
  expect(isShown()).toBe(false);
});

test('what failed in the background lets an answer be read, and is told only while it is true', async () => {
  await show({ message: 'Published' });
  await act(() => failRenewal(1));
  await pass(3000);
  expect(screen.getByText('Published')).toBeTruthy();
  await act(() => failRenewal(0));
  await act(() => failRenewal(1));
  await pass(600);
  expect(screen.getByText('Old data 1')).toBeTruthy();
  // one failure after the other: the last one speaks
  await act(() => failRenewal(2));
  expect(screen.getByText('Old data 2')).toBeTruthy();

  await show({ message: 'Old data 4' });
  await act(() => failRenewal(4));
  await pass(4000);
  expect(screen.queryByText('Old data 4')).toBeNull();

  await show({ message: 'Saved' });
  await act(() => failRenewal(3));
  await act(() => failRenewal(0));
  await pass(4000);
  expect(screen.queryByText(/Old data/)).toBeNull();
});

test('what has failed below another page is not told', async () => {
  isInFront = false;
  await act(() => failRenewal(1));
  expect(screen.queryByText('Old data 1')).toBeNull();
  isInFront = true;
  await act(() => failRenewal(2));
  expect(screen.getByText('Old data 2')).toBeTruthy();
});

test('the close button hides the toast, an action does not', async () => {
  const buttonPress = jest.fn();
  await show({ message: 'Offline', buttonText: 'Again', buttonPress });
  await pass(300);
  await press('Again');
  expect(buttonPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'بستن' })).toBeNull();
  expect(isShown()).toBe(true);

  await show({ message: 'Saved' });
  await pass(300);
  await press('بستن');
  await pass(200);
  expect(isShown()).toBe(false);
});
