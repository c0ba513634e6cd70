import { type ComponentType, useEffect, useState } from 'react';

/**
 * A screen whose code is loaded when it is first opened. React's own `lazy` would keep the page empty for 300 ms more,
 * even where the code is there at once.
 */
export const loadWhenOpened = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
): ComponentType => {
  let loaded: ComponentType | undefined;

  const Opened = () => {
    const [Screen, setScreen] = useState(() => loaded);
    useEffect(() => {
      const open = async () => {
        loaded ??= (await load())[name];
        setScreen(() => loaded);
      };
      if (!Screen) void open();
    }, [Screen]);
    return Screen && <Screen />;
  };
  return Opened;
};
