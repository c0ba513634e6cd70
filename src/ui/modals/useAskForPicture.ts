import { useTranlator } from '@/core/language/language';
import { requestCameraPermission } from '@/core/utils/device';
import { type Camera, pickPicture, type PictureSource } from '@/platform/imagePicker';

import { awaitPicture, stopAwaitingPicture } from './awaitedPicture';

/**
 * Gives what the user chose or took; nothing when they backed out, or the camera is not allowed. When the phone ends the
 * app meanwhile, `useRescuedPicture` has the picture for this purpose.
 */
export const useAskForPicture = (camera: Camera, purpose: string) => {
  const { value } = useTranlator();
  return async (source: PictureSource) => {
    const rationale = {
      title: value.permission_camera_title,
      message: value.permission_camera_desc,
      buttonPositive: value.confirm,
      buttonNegative: value.cancel,
    };
    if (source === 'camera' && !(await requestCameraPermission(rationale))) return undefined;
    awaitPicture(purpose);
    const picture = await pickPicture(source, camera).catch(() => undefined);
    stopAwaitingPicture();
    return picture;
  };
};
