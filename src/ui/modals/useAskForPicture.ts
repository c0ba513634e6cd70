import { useTranlator } from '@/core/language/language';
import { requestCameraPermission } from '@/core/utils/device';
import { type Camera, pickPicture, type PictureSource } from '@/platform/imagePicker';

/** Gives what the user chose or took; nothing when they backed out, or the camera is not allowed. */
export const useAskForPicture = (camera: Camera) => {
  const { value } = useTranlator();
  return async (source: PictureSource) => {
    const rationale = {
      title: value.permission_camera_title,
      message: value.permission_camera_desc,
      buttonPositive: value.confirm,
      buttonNegative: value.cancel,
    };
    if (source === 'camera' && !(await requestCameraPermission(rationale))) return undefined;
    return pickPicture(source, camera).catch(() => undefined);
  };
};
