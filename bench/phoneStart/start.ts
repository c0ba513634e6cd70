import { AppRegistry, type RootTag } from 'react-native';

import { startClock } from '../../phones/native/clock';
import { addFault } from '../../phones/native/engine';
import { getTexts } from '../../phones/native/views';

/** Starts the app as a phone does, until the text is on the screen. */
export const start = (awaited: string) => {
  const look = () => {
    if (getTexts().includes(awaited)) phone.finished();
    else setTimeout(look, 0);
  };
  AppRegistry.runApplication('main', { rootTag: 1 as unknown as RootTag, initialProps: {} });
  look();
  startClock(addFault);
};
