import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

const createContent = () => {
  let current: ReactNode;
  const listeners = new Set<() => void>();
  return {
    get: () => current,
    show: (next: ReactNode) => {
      current = next;
      listeners.forEach((listener) => listener());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

type Content = ReturnType<typeof createContent>;

/** For `LiveContent` on the other side of a portal that hands its own children on a step late. */
export const useLiveContent = (children: ReactNode): Content => {
  const [content] = useState(createContent);
  useLayoutEffect(() => content.show(children), [content, children]);
  return content;
};

/** Draws the content together with whoever gives it: a text field that is drawn later loses what is typed meanwhile. */
export const LiveContent = ({ content }: { content: Content }) => useSyncExternalStore(content.subscribe, content.get);
