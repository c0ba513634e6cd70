import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE = 60_000;

let now = Date.now();
const listeners = new Set<() => void>();
let stop: (() => void) | undefined;

/** The first time that was read in this minute. */
const readNow = () => {
  const time = Date.now();
  if (Math.floor(time / MINUTE) !== Math.floor(now / MINUTE)) now = time;
  return now;
};

const tell = () => listeners.forEach((listener) => listener());

const start = () => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(tick, MINUTE - (Date.now() % MINUTE));
  };
  const tick = () => {
    wait();
    tell();
  };
  wait();
  // a phone that sleeps holds its timers back
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') tell();
  });
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  stop ??= start();
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    stop?.();
    stop = undefined;
  };
};

/** The time in milliseconds. It moves on with each minute of the clock, and redraws only who uses it. */
export const useNow = () => useSyncExternalStore(subscribe, readNow);
