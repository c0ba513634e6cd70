import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { requestCameraPermission } from '@/core/utils/device';
import { pickPicture, type PictureSource, toSquareFile } from '@/platform/imagePicker';
import type { Routes } from '@/ui/navigation/routes';

import { useDeleteProfileAvatarMutation, useUploadProfileAvatarMutation } from './mutations';
import { useProfileChange } from './useProfileChange';

/** Changes or deletes the profile picture. Parameters that ask for a picture open the choice of sources at once. */
export const usePictureChange = (params: Routes['EditProfile']) => {
  const { value } = useTranlator();
  const changeProfile = useProfileChange();
  const upload = useUploadProfileAvatarMutation();
  const remove = useDeleteProfileAvatarMutation();
  const [isChooserOpen, setChooserOpen] = useState(Boolean(params?.image));
  const [seenParams, setSeenParams] = useState(params);
  if (params !== seenParams) {
    setSeenParams(params);
    setChooserOpen(Boolean(params?.image));
  }
  /** How much of the new picture has been sent, from 0 to 1; undefined when nothing is under way. */
  const [progress, setProgress] = useState<number>();

  const change = async (request: () => Promise<unknown>) => {
    setChooserOpen(false);
    setProgress(0);
    await changeProfile({ request, successText: value.profile_update_success });
    setProgress(undefined);
  };

  const askForPicture = async (source: PictureSource) => {
    const rationale = {
      title: value.permission_camera_title,
      message: value.permission_camera_desc,
      buttonPositive: value.confirm,
      buttonNegative: value.cancel,
    };
    if (source === 'camera' && !(await requestCameraPermission(rationale))) return undefined;
    return pickPicture(source);
  };

  return {
    isChooserOpen,
    openChooser: () => setChooserOpen(true),
    closeChooser: () => setChooserOpen(false),
    progress,
    choose: async (source: PictureSource) => {
      const picture = await askForPicture(source).catch(() => undefined);
      if (!picture) return;
      await change(async () => {
        const formData = new FormData();
        formData.append('image', await toSquareFile(picture));
        await upload.mutateAsync({
          formData,
          progress: ({ loaded, total }) => setProgress(total ? loaded / total : 0),
        });
      });
    },
    deletePicture: () => change(() => remove.mutateAsync()),
  };
};
