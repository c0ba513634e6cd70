/*
 * Checks who receives the back button and what screen readers can reach while the modal is shown
 * or hidden. The faked platform module keeps the registered listeners in an array: calling the
 * last one plays a press, and an empty array means that the modal has let go of the button.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ThemeProvider } from '@/core/theme/theme';

import { Container } from '../layout/Container';
import { CenterModal } from './CenterModal';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only when their
 * names begin with `mock`.
 */
const mockBackListeners: (() => boolean)[] = [];
jest.mock('@/platform/backButton', () => ({
  onBackButton: (listener: () => boolean) => {
    mockBackListeners.push(listener);
    // Takes out this very listener, so the length shows whether the modal unsubscribed.
    return () => mockBackListeners.splice(mockBackListeners.indexOf(listener), 1);
  },
}));

const modal = (props: { visible: boolean; onClose?: () => void; disableClose?: boolean }) => (
  <CenterModal {...props}>
    <Text>content</Text>
  </CenterModal>
);

test('the back button asks the visible modal to close and goes no further', async () => {
  const onClose = jest.fn();
  await render(modal({ visible: true, onClose }), { wrapper: ThemeProvider });
  await act(() => {
    expect(mockBackListeners.at(-1)?.()).toBe(true);
  });
  expect(onClose).toHaveBeenCalledTimes(1);
  // The modal doesn't hide itself; the caller has to clear `visible`.
  await screen.rerender(modal({ visible: false, onClose }));
  expect(screen.queryByText('content')).toBeNull();
  expect(mockBackListeners).toHaveLength(0);
});

// Either a disabled close or a missing `onClose` is enough to keep the modal from listening.
test.each([{ disableClose: true, onClose: jest.fn() }, {}])(
  'a modal that may not close leaves the back button to the others (%o)',
  async (props) => {
    await render(modal({ visible: true, ...props }), { wrapper: ThemeProvider });
    expect(screen.getByText('content')).toBeTruthy();
    expect(mockBackListeners).toHaveLength(0);
  },
);

test('screen readers find nothing of the page below', async () => {
  const page = (visible: boolean) => (
    <Container>
      <Text>page</Text>
      {modal({ visible })}
    </Container>
  );
  await render(page(true), { wrapper: ThemeProvider });
  // A text that is still drawn but hidden from screen readers counts as not found.
  const find = (text: string) => screen.queryByText(text, { includeHiddenElements: false });
  expect(find('content')).toBeTruthy();
  expect(find('page')).toBeNull();
  await screen.rerender(page(false));
  expect(find('content')).toBeNull();
  expect(find('page')).toBeTruthy();
});
