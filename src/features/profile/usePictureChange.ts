import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { type PictureSource, toSquareFile } from '@/platform/imagePicker';
import { useAskForPicture } from '@/ui/modals/useAskForPicture';
import type { Routes } from '@/ui/navigation/routes';

import { useDeleteProfileAvatarMutation, useUploadProfileAvatarMutation } from './mutations';
import { useProfileChange } from './useProfileChange';

/** Changes or deletes the profile picture. Parameters that ask for a picture open the choice of sources at once. */
export const usePictureChange = (params: Routes['EditProfile']) => {
  const { value } = useTranlator();
  const askForPicture = useAskForPicture('front');
  const changeProfile = useProfileChange();
  const upload = useUploadProfileAvatarMutation();
  const remove = useDeleteProfileAvatarMutation();
  const [isChooserOpen, setChooserOpen] = useState(Boolean(params?.image));
  /** How much of the new picture has been sent, from 0 to 1; undefined when nothing is under way. */
  const [progress, setProgress] = useState<number>();

  const change = async (request: () => Promise<unknown>) => {
    setChooserOpen(false);
    setProgress(0);
    await changeProfile({ request, successText: value.profile_update_success });
    setProgress(undefined);
  };

  return {
    isChooserOpen,
    openChooser: () => setChooserOpen(true),
    closeChooser: () => setChooserOpen(false),
    progress,
    choose: async (source: PictureSource) => {
      const picture = await askForPicture(source);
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
