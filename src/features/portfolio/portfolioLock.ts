import { AppState } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { createListeners } from '@/core/utils/listeners';
import { addAppLifecycleBreadcrumb, captureAppLifecycleError } from '@/data/lifecycleReports';
import { isAway } from '@/platform/away';

/** The lock of the whole app has a cover of its own. */
const isSet = () => storage.get(StorageKeys.ASYNC_LOCK_TYPE) === 'portfolio';

const { subscribe, tell } = createListeners();
let isDue = false;

const change = (next: boolean) => {
  isDue = next;
  tell();
};

const check = () => {
  addAppLifecycleBreadcrumb('portfolio.check_lock.started');
  try {
    change(isSet());
  } catch (error) {
    captureAppLifecycleError('portfolio.check_lock', error);
  }
  addAppLifecycleBreadcrumb('portfolio.check_lock.completed');
};

// with the first page that shows something of the portfolio, and after each time away from the app
check();
let wasAway = AppState.currentState !== 'active';
AppState.addEventListener('change', (next) => {
  const isGone = isAway(next);
  if (isGone && !wasAway) check();
  wasAway = isGone;
});

/** One for all pages of the portfolio. */
export const portfolioLock = {
  isDue: () => isDue,
  open: () => change(false),
  /** The lock may have been removed in the settings or with the sign-in, and its code with it. */
  forgetRemoved: () => {
    if (isDue && !isSet()) change(false);
  },
  subscribe,
};
