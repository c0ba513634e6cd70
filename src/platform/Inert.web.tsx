import { useLayoutEffect } from 'react';

import type { InertProps } from './Inert.types';

/** The focus comes back to where it was. */
const returnFocus = () => {
  const focused = document.activeElement;
  return () => {
    if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  };
};

export const Inert = ({ when, children }: InertProps) => {
  useLayoutEffect(() => (when ? returnFocus() : undefined), [when]);
  return (
    <div inert={when} aria-hidden={when} style={{ display: 'contents' }}>
      {children}
    </div>
  );
};
