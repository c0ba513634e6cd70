import { useEffect, useEffectEvent, useState } from 'react';

export const PIN_LENGTH = 4;

const DRAW_MS = 30;

/** A PIN as it is typed. `onComplete` gets the full entry and tells whether it was taken; if not, typing starts afresh. */
export const usePinEntry = (onComplete: (code: string) => boolean) => {
  const [code, setCode] = useState('');
  const change = (next: (current: string) => string) =>
    setCode((current) => (current.length < PIN_LENGTH ? next(current) : current));

  const complete = useEffectEvent(() => {
    if (!onComplete(code)) setCode('');
  });
  useEffect(() => {
    if (code.length < PIN_LENGTH) return undefined;
    // comparing takes a while on cheap phones: the last dot is drawn first
    const timer = setTimeout(() => complete(), DRAW_MS);
    return () => clearTimeout(timer);
  }, [code]);

  return {
    code,
    add: (digit: string) => change((current) => current + digit),
    removeLast: () => change((current) => current.slice(0, -1)),
    clear: () => change(() => ''),
  };
};
