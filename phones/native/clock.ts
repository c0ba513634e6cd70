const RealDate = Date;
const begun = RealDate.now();
const timers = new Map<number, { at: number; run: () => void }>();
let now = 0;
let lastTurn = begun;
let lastTimer = 0;
let requests = 0;

/** Milliseconds since the start. They pass while a request is under way; else they jump from timer to timer. */
export const getTime = () => now;

export const duringRequest = <Answer>(request: Promise<Answer>) => {
  requests++;
  return request.finally(() => requests--);
};

type Task<Args extends unknown[]> = (...args: Args) => void;

const startTimer = <Args extends unknown[]>(task: Task<Args>, delay?: number, ...args: Args) => {
  timers.set(++lastTimer, { at: now + (delay || 0), run: () => task(...args) });
  return lastTimer;
};
const startInterval = <Args extends unknown[]>(task: Task<Args>, delay: number, ...args: Args) => {
  const id = ++lastTimer;
  const wait = () => void timers.set(id, { at: now + delay, run: repeat });
  const repeat = () => {
    wait();
    task(...args);
  };
  wait();
  return id;
};
const stopTimer = (id: number) => void timers.delete(id);

const runNextTimer = () => {
  const turn = RealDate.now();
  if (requests) now += Math.min(50, turn - lastTurn);
  lastTurn = turn;
  const [next] = [...timers].sort(([, one], [, other]) => one.at - other.at);
  if (!next || (requests && next[1].at > now)) return;
  const [id, { at, run }] = next;
  timers.delete(id);
  now = Math.max(now + 0.1, at);
  run();
};

export const startClock = (onError: (error: unknown) => void) => {
  const turn = () => {
    try {
      runNextTimer();
    } catch (error) {
      onError(error);
    }
    phone.afterTurn(turn);
  };
  turn();
};

class PhoneDate extends RealDate {
  static override now = () => begun + now;
  constructor(...parts: ConstructorParameters<typeof Date> | []) {
    super(...((parts.length ? parts : [begun + now]) as [number]));
  }
}

Object.assign(globalThis, {
  Date: PhoneDate,
  setTimeout: startTimer,
  setInterval: startInterval,
  clearTimeout: stopTimer,
  clearInterval: stopTimer,
  cancelAnimationFrame: stopTimer,
  nativePerformanceNow: getTime,
});
// few frames: animations only have to end. Libraries that bring frames of their own are refused
Object.defineProperty(globalThis, 'requestAnimationFrame', {
  get: () => (draw: (time: number) => void) => startTimer(() => draw(now), 160),
  set: () => {},
});
