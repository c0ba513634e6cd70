import type { PageLayerProps } from './PageLayer.types';

/** Keeps the stack from taking the page below out of the layout: the browser would forget how far it was scrolled. */
export const pagePresentation = 'transparentModal';

export const PageLayer = ({ isCovered, children }: PageLayerProps) => (
  <div
    style={{
      position: 'absolute',
      inset: 0,
      display: 'flex',
      flexDirection: 'column',
      contentVisibility: isCovered ? 'hidden' : undefined,
      // as on phones: only texts that say so can be selected
      userSelect: 'none',
    }}
  >
    {children}
  </div>
);
