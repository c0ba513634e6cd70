import { Share } from 'react-native';

/** Opens the system's share sheet. Never fails: whether anything was shared is the user's affair. */
export const shareText = async (message: string) => {
  try {
    await Share.share({ message });
  } catch {}
};
