import { captureAppLifecycleError } from '@/data/lifecycleReports';
import { bootSplash } from '@/platform/bootSplash';

let isRequested = false;

const hide = async () => {
  try {
    await bootSplash.hide();
  } catch (error) {
    // the next page tries again
    isRequested = false;
    captureAppLifecycleError('startup.nativeSplash.hide', error);
  }
};

/** Uncovers the app as soon as its first real page is the current one. */
export const hideNativeSplashOnce = (routeName = '') => {
  if (isRequested || !routeName || routeName === 'Splash') return;
  isRequested = true;
  requestAnimationFrame(() => void hide());
};
