import { type ComponentType, useEffect, useState } from 'react';

import { CodeNotLoaded } from './CodeNotLoaded';

/**
 * A part of the app whose code is loaded when it is first opened. React's own `lazy` would keep its place empty for
 * 300 ms more, even where the code is there at once, and never try again after a failure.
 */
export const loadWhenOpened = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> => {
  let loaded: ComponentType<Props> | undefined;

  const Opened = (props: Props) => {
    const [Part, setPart] = useState(() => loaded);
    useEffect(() => {
      const open = async () => {
        try {
          loaded ??= (await load())[name];
          setPart(() => loaded);
        } catch (cause) {
          // for the boundary around it
          setPart(() => {
            throw new CodeNotLoaded(String(cause), { cause });
          });
        }
      };
      if (!Part) void open();
    }, [Part]);
    return Part && <Part {...props} />;
  };
  return Opened;
};
