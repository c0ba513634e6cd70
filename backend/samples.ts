const restores: (() => void)[] = [];

/** State that begins with sample data and returns to it on a reset. */
export const sample = <T extends object>(create: () => T): { value: T } => {
  let value: T | undefined;
  restores.push(() => {
    value = undefined;
  });
  return {
    get value() {
      value ??= create();
      return value;
    },
    set value(next) {
      value = next;
    },
  };
};

export const restoreSamples = (): void => {
  for (const restore of restores) restore();
};
