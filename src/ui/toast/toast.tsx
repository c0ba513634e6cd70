import { createContext, type ReactNode, use, useCallback, useRef } from 'react';

import { type Toast, type ToastHandle, ToastView } from './ToastView';

const ToastContext = createContext<Toast>(() => {});

/** Draws the app's one toast bar over its content. */
export const ToastProvider = ({ children }: { children: ReactNode }) => {
  const view = useRef<ToastHandle>(null);
  // the same operation for as long as the app runs, so that effects may depend on it
  const toast = useCallback<Toast>((options) => view.current?.toast(options), []);
  return (
    <ToastContext value={toast}>
      {children}
      <ToastView ref={view} />
    </ToastContext>
  );
};

/** `const toast = useToast()`, then `toast({ message, type: 'success' })`. */
export const useToast = () => use(ToastContext);
