import { createContext, type PropsWithChildren, type ReactNode, use, useLayoutEffect, useState } from 'react';

import { Inert } from '@/platform/Inert';

const OverlayContext = createContext<((overlay: ReactNode) => void) | undefined>(undefined);

/** Draws the overlay that something in its content opens, and keeps screen readers from the content meanwhile. */
export const OverlayHost = ({ children }: PropsWithChildren) => {
  const [overlay, setOverlay] = useState<ReactNode>();
  return (
    <>
      <Inert when={Boolean(overlay)}>
        <OverlayContext value={setOverlay}>{children}</OverlayContext>
      </Inert>
      {overlay}
    </>
  );
};

/** Lays its children over the whole page; where there is none, over whatever holds it. */
export const Overlay = ({ children }: PropsWithChildren) => {
  const show = use(OverlayContext);
  useLayoutEffect(() => {
    show?.(children);
    return () => show?.(undefined);
  }, [show, children]);
  return show ? null : children;
};
