/*
 * Counts the calls that start and cancel the shared pulse while skeletons mount, pause and leave.
 * The pulse keeps its user count and flags at module level, so they outlast a single test.
 * Unmounting after a test brings the count back to zero, which lets the next one start from rest.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { cancelAnimation, withRepeat } from 'react-native-reanimated';

import { ThemeProvider } from '@/core/theme/theme';

import { Skeleton, SkeletonGroup } from './Skeleton';

// A plain number instead of an endless animation: nothing keeps running, and both mocks serve as
// counters.
jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  __esModule: true,
  withRepeat: jest.fn(() => 0.3),
  cancelAnimation: jest.fn(),
}));

/**
 * Replaced by the listener that the pulse registers, so that a test can switch reduced motion.
 */
let changeReduceMotion = (_on: boolean) => {};

// Set up once, because the pulse subscribes just once, when the first skeleton joins.
beforeAll(() => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(false);
  jest.spyOn(AccessibilityInfo, 'addEventListener').mockImplementation((_name: string, listener: () => void) => {
    changeReduceMotion = listener;
    return { remove: () => {} };
  });
});
// Clears the counts but keeps the implementations given above.
beforeEach(() => jest.clearAllMocks());

const draw = (children: ReactNode) => <ThemeProvider>{children}</ThemeProvider>;

test('all skeletons share one pulse, which ends with the last of them', async () => {
  await render(draw([<Skeleton key="a" />, <Skeleton key="b" />]));
  await screen.rerender(draw([<Skeleton key="a" />]));
  expect(withRepeat).toHaveBeenCalledTimes(1);
  // One user of two is left, so the pulse must go on.
  expect(cancelAnimation).not.toHaveBeenCalled();
  await screen.unmount();
  expect(cancelAnimation).toHaveBeenCalledTimes(1);
});

/**
 * The inner group passes no `paused` and so takes the value of the outer one.
 */
const groups = (paused: boolean) =>
  draw(
    <SkeletonGroup paused={paused}>
      <SkeletonGroup>
        <Skeleton />
      </SkeletonGroup>
    </SkeletonGroup>,
  );

test('a paused group stands still until it is resumed', async () => {
  await render(groups(true));
  expect(withRepeat).not.toHaveBeenCalled();
  await screen.rerender(groups(false));
  expect(withRepeat).toHaveBeenCalledTimes(1);
});

test('reduced motion stops the pulse, also for skeletons that come later', async () => {
  await render(draw(<Skeleton key="a" />));
  await act(() => changeReduceMotion(true));
  expect(cancelAnimation).toHaveBeenCalledTimes(1);
  await screen.rerender(draw(<Skeleton key="b" />));
  // The new skeleton joins while motion is reduced, so the count stays at 1.
  expect(withRepeat).toHaveBeenCalledTimes(1);
  await act(() => changeReduceMotion(false));
  expect(withRepeat).toHaveBeenCalledTimes(2);
});
