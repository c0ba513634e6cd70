import { twoDigits } from '@/core/numbers/digitText';

const toPart = (value: number) => (value > 9 ? value : twoDigits(value));

/** The parts of a countdown, ready to be joined by colons. */
export const secondsToTime = (seconds: number) => {
  const rest = Math.round(seconds);
  return {
    h: toPart(Math.floor(rest / 3600)),
    m: toPart(Math.floor((rest % 3600) / 60)),
    s: toPart(rest % 60),
  };
};
