import type { OnBackButton } from './backButton.types';

const listeners: (() => boolean)[] = [];

// in the browser the Escape key stands in for the phone's back button
window.addEventListener('keydown', (event) => {
  if (event.key === 'Escape') listeners.toReversed().some((listener) => listener());
});

export const onBackButton: OnBackButton = (listener) => {
  listeners.push(listener);
  return () => void listeners.splice(listeners.indexOf(listener), 1);
};
