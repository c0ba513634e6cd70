/** Which stack transitions are under way, so that heavy work can wait until a screen has arrived. */
const active = new Set<string>();
const waiters = new Set<() => void>();

const recheck = () => waiters.forEach((check) => check());

export const startNavigationTransition = (key: string) => {
  active.add(key);
  recheck();
};

export const finishNavigationTransition = (key: string) => {
  active.delete(key);
  recheck();
};

/** Phones tell of no end for a page that has left the stack meanwhile. */
export const forgetGonePages = (open: { key: string }[]) => {
  const keys = new Set(open.map(({ key }) => key));
  [...active].filter((key) => !keys.has(key)).forEach((key) => active.delete(key));
  recheck();
};

export const resetNavigationTransitions = () => forgetGonePages([]);

/** Runs the task once, in the first timer turn in which no transition is active. */
export const runAfterNavigationTransitions = (task: () => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const withdraw = () => {
    clearTimeout(timer);
    waiters.delete(check);
  };
  const check = () => {
    clearTimeout(timer);
    if (active.size > 0) return;
    timer = setTimeout(() => {
      withdraw();
      task();
    }, 0);
  };
  waiters.add(check);
  check();
  return { cancel: withdraw };
};
