import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo, Animated } from 'react-native';

import { ThemeProvider } from '@/core/theme/theme';

import { Skeleton, SkeletonGroup } from './Skeleton';

const loop = { start: jest.fn(), stop: jest.fn(), reset: jest.fn() };
let changeReduceMotion = (_on: boolean) => {};

beforeAll(() => {
  jest.spyOn(Animated, 'loop').mockReturnValue(loop);
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(false);
  jest.spyOn(AccessibilityInfo, 'addEventListener').mockImplementation((_name: string, listener: () => void) => {
    changeReduceMotion = listener;
    return { remove: () => {} };
  });
});
beforeEach(() => jest.clearAllMocks());

const draw = (children: ReactNode) => <ThemeProvider>{children}</ThemeProvider>;

test('all skeletons share one pulse, which ends with the last of them', async () => {
  await render(draw([<Skeleton key="a" />, <Skeleton key="b" />]));
  await screen.rerender(draw([<Skeleton key="a" />]));
  expect(loop.start).toHaveBeenCalledTimes(1);
  expect(loop.stop).not.toHaveBeenCalled();
  await screen.unmount();
  expect(loop.stop).toHaveBeenCalledTimes(1);
});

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
  expect(loop.start).not.toHaveBeenCalled();
  await screen.rerender(groups(false));
  expect(loop.start).toHaveBeenCalledTimes(1);
});

test('reduced motion stops the pulse, also for skeletons that come later', async () => {
  await render(draw(<Skeleton key="a" />));
  await act(() => changeReduceMotion(true));
  expect(loop.stop).toHaveBeenCalledTimes(1);
  await screen.rerender(draw(<Skeleton key="b" />));
  expect(loop.start).toHaveBeenCalledTimes(1);
  await act(() => changeReduceMotion(false));
  expect(loop.start).toHaveBeenCalledTimes(2);
});
