import type { OnBackButton } from './backButton.types';

const listeners: (() => boolean)[] = [];

// in the browser the Escape key stands in for the phone's back button; a menu below must not hear it as well
window.addEventListener(
  'keyup',
  (event) => {
    if (event.key === 'Escape' && listeners.toReversed().some((listener) => listener())) event.stopPropagation();
  },
  { capture: true },
);

export const onBackButton: OnBackButton = (listener) => {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};
