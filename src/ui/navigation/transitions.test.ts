import {
  finishNavigationTransition,
  forgetGonePages,
  resetNavigationTransitions,
  runAfterNavigationTransitions,
  startNavigationTransition,
} from './transitions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  resetNavigationTransitions();
  jest.useRealTimers();
});

it('runs a task once, after the code that asked for it', () => {
  const task = jest.fn();
  runAfterNavigationTransitions(task);
  expect(task).not.toHaveBeenCalled();
  jest.runAllTimers();
  startNavigationTransition('coin');
  finishNavigationTransition('coin');
  jest.runAllTimers();
  expect(task).toHaveBeenCalledTimes(1);
});

it('holds a task back until the last transition has ended', () => {
  const task = jest.fn();
  runAfterNavigationTransitions(task);
  startNavigationTransition('coin'); // before the task's turn
  startNavigationTransition('news');
  finishNavigationTransition('coin');
  jest.runAllTimers();
  expect(task).not.toHaveBeenCalled();
  finishNavigationTransition('news');
  jest.runAllTimers();
  expect(task).toHaveBeenCalledTimes(1);
});

it('does not wait for a page that has left the stack before it arrived', () => {
  const task = jest.fn();
  startNavigationTransition('home');
  startNavigationTransition('coin');
  runAfterNavigationTransitions(task);
  forgetGonePages([{ key: 'home' }]);
  jest.runAllTimers();
  expect(task).not.toHaveBeenCalled();
  finishNavigationTransition('home');
  jest.runAllTimers();
  expect(task).toHaveBeenCalledTimes(1);
});

it('releases waiting tasks, except cancelled ones, when the stack goes away', () => {
  const task = jest.fn();
  const cancelled = jest.fn();
  startNavigationTransition('coin');
  runAfterNavigationTransitions(task);
  runAfterNavigationTransitions(cancelled).cancel();
  resetNavigationTransitions();
  jest.runAllTimers();
  expect(task).toHaveBeenCalledTimes(1);
  expect(cancelled).not.toHaveBeenCalled();
});
