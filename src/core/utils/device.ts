import { config } from '@/core/config';
import { device } from '@/platform/device';
import { askForCamera } from '@/platform/permissions';

const LOW_MEMORY = 3 * 1024 ** 3;

/** Phones with little memory are spared the decorative animations. */
export const isLowEndDevice = async () => {
  try {
    const memory = device.totalMemory();
    return memory !== null && memory <= LOW_MEMORY;
  } catch {
    return false;
  }
};

const storePaths: Record<string, string> = { bazaar: '/bazaar', myket: '/myket', googleplay: '/googleplay' };

/** Where this build is downloaded from. */
export const getDownloadLink = () => config.shortLinkHost + (storePaths[config.storeFlavour] ?? '/app');

export const requestCameraPermission = async (rationale: Parameters<typeof askForCamera>[0]) => {
  try {
    return await askForCamera(rationale);
  } catch (error) {
    console.warn(error);
    return false;
  }
};
