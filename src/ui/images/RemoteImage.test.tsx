import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Text } from 'react-native';

import { ThemeProvider } from '@/core/theme/theme';

import { RemoteImage } from './RemoteImage';

jest.mock('expo-image', () => {
  const { createElement } = jest.requireActual('react');
  return { Image: Object.assign((props: object) => createElement('Picture', props), { prefetch: async () => false }) };
});

const picture = (source: unknown) => <RemoteImage source={source} fallbackComponent={<Text>fallback</Text>} />;
const getPicture = () => screen.container.queryAll((node) => node.type === 'Picture')[0];
const isLoading = () => screen.container.queryAll((node) => node.type === 'ActivityIndicator').length > 0;

test('a failed picture gives way to the fallback, and another address is tried afresh', async () => {
  await render(picture('https://a.test/1.png'), { wrapper: ThemeProvider });
  expect(isLoading()).toBe(true);
  await fireEvent(getPicture()!, 'error');
  expect(screen.getByText('fallback')).toBeTruthy();
  expect(isLoading()).toBe(false);

  await screen.rerender(picture({ s64: 'https://a.test/2.png' }));
  expect(screen.queryByText('fallback')).toBeNull();
  expect(isLoading()).toBe(true);
  await fireEvent(getPicture()!, 'load');
  expect(isLoading()).toBe(false);
});

test('a failed picture is tried again when the network is back', async () => {
  await render(picture('https://a.test/1.png'), { wrapper: ThemeProvider });
  await fireEvent(getPicture()!, 'error');
  await act(() => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  expect(screen.queryByText('fallback')).toBeNull();
  expect(getPicture()).toBeDefined();
});

test('a failed picture comes by itself, asked for ever more seldom behind its fallback', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(Image, 'prefetch').mockResolvedValue(false);
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  await render(picture('https://a.test/1.png'), { wrapper: ThemeProvider });
  await fireEvent(getPicture()!, 'error');
  await wait(60);
  expect(ask).toHaveBeenCalledTimes(4);
  expect(screen.getByText('fallback')).toBeTruthy();
  ask.mockResolvedValue(true);
  await wait(60);
  expect(screen.queryByText('fallback')).toBeNull();
  expect(getPicture()).toBeDefined();
  jest.useRealTimers();
});

test('without an address there is the fallback and no loader', async () => {
  await render(picture(''), { wrapper: ThemeProvider });
  expect(screen.getByText('fallback')).toBeTruthy();
  expect(isLoading()).toBe(false);
});
