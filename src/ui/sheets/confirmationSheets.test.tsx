import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { closeOpenLayers, keepLayersClosed } from '../layout/openLayers';
import { ConfirmModeSheet } from './ConfirmModeSheet';
import { DeleteModeSheet } from './DeleteModeSheet';
import { SortingModeSheet } from './SortingModeSheet';
import { TextModeSheet } from './TextModeSheet';

const wrapper = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

const mockBackListeners: (() => boolean)[] = [];
jest.mock('@/platform/backButton', () => ({
  onBackButton: (listener: () => boolean) => {
    mockBackListeners.push(listener);
    return () => mockBackListeners.splice(mockBackListeners.indexOf(listener), 1);
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const user = () => userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

const press = async (name: string) => user().press(screen.getByRole('button', { name }));

const closings: [string, () => Promise<void>][] = [
  ['the cancel button', () => press('No')],
  [
    'the back button',
    () =>
      act(() => {
        expect(mockBackListeners.at(-1)?.()).toBe(true);
      }),
  ],
  ['the lock of the app', () => act(closeOpenLayers)],
];

test.each(closings)('%s closes a sheet and reports it once', async (_name, close) => {
  const onCancel = jest.fn();
  await render(<DeleteModeSheet isVisible title="Delete?" cancelTitle="No" onCancel={onCancel} />, { wrapper });
  await close();
  expect(screen.queryByText('Delete?')).toBeNull();
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(mockBackListeners).toHaveLength(0);
});

test('a sheet in which people write is only covered by the lock, also one that opens under it', async () => {
  const onCancel = jest.fn();
  const sheet = (isVisible: boolean) => (
    <ConfirmModeSheet holdsText isVisible={isVisible} title="Code" cancelTitle="No" onCancel={onCancel} />
  );
  await render(sheet(true), { wrapper });
  let unlock = () => {};
  await act(() => void (unlock = keepLayersClosed()));
  expect(screen.queryByText('Code')).toBeNull();
  expect(mockBackListeners).toHaveLength(0);
  await screen.rerender(sheet(false));
  expect(onCancel).toHaveBeenCalledTimes(1);
  await screen.rerender(sheet(true));
  expect(screen.queryByText('Code')).toBeNull();
  await act(() => unlock());
  await press('No');
  expect(onCancel).toHaveBeenCalledTimes(2);
});

test('a sheet follows its flag, and is shown once for each time the flag turns true', async () => {
  const onCancel = jest.fn();
  const sheet = (isVisible: boolean) => <TextModeSheet isVisible={isVisible} description="Why" onCancel={onCancel} />;
  await render(sheet(false), { wrapper });
  expect(screen.queryByText('Why')).toBeNull();
  await screen.rerender(sheet(true));
  await press('بستن');
  await screen.rerender(sheet(true));
  expect(screen.queryByText('Why')).toBeNull();
  await screen.rerender(sheet(false));
  await screen.rerender(sheet(true));
  await screen.rerender(sheet(false));
  expect(screen.queryByText('Why')).toBeNull();
  expect(onCancel).toHaveBeenCalledTimes(2);
});

test('confirm takes no second press while its request runs', async () => {
  const request = Promise.withResolvers<void>();
  const onConfirm = jest.fn(() => request.promise);
  await render(<ConfirmModeSheet isVisible confirmTitle="Yes" onConfirm={onConfirm} />, { wrapper });
  await press('Yes');
  await act(() => jest.advanceTimersByTime(10_000));
  await press('Yes');
  expect(onConfirm).toHaveBeenCalledTimes(1);

  await act(() => request.resolve());
  await press('Yes');
  expect(onConfirm).toHaveBeenCalledTimes(2);

  await screen.rerender(<ConfirmModeSheet isVisible confirmTitle="Yes" onConfirm={onConfirm} fetching />);
  await press('Yes');
  expect(onConfirm).toHaveBeenCalledTimes(2);
});

test('confirm takes no second press before the request has been drawn', async () => {
  const onConfirm = jest.fn();
  await render(<DeleteModeSheet isVisible confirmTitle="Yes" onConfirm={onConfirm} />, { wrapper });
  await press('Yes');
  await press('Yes');
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('the action closes its sheet and runs when it has closed, even without the sheet', async () => {
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  await render(<SortingModeSheet isVisible confirmTitle="Report" onConfirm={onConfirm} onCancel={onCancel} />, {
    wrapper,
  });
  await press('Report');
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(onConfirm).not.toHaveBeenCalled();
  await screen.unmount();
  jest.advanceTimersByTime(300);
  expect(onConfirm).toHaveBeenCalledTimes(1);
});
