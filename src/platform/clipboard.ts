import { setStringAsync } from 'expo-clipboard';

/** Resolves to whether the text is there to be pasted. */
export const copyText = async (text: string) => {
  try {
    return await setStringAsync(text);
  } catch {
    return false;
  }
};
