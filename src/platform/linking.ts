import { Linking } from 'react-native';

/** Hands the address to the app that is made for it; fails when there is none. */
export const openUrl = async (url: string) => {
  // asking first would say no to every scheme that the build does not declare
  await Linking.openURL(url);
};
