import { Networking } from 'react-native';

/** Removes what web pages keep to know their visitor again. Never fails; Android may never say that it is done. */
export const clearWebCookies = () => {
  try {
    Networking.clearCookies(() => {});
  } catch {}
};
