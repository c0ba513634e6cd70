import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { type Picture, type PictureSource, toSquareFile } from '@/platform/imagePicker';
import { useRescuedPicture } from '@/ui/modals/awaitedPicture';
import { useAskForPicture } from '@/ui/modals/useAskForPicture';
import type { Routes } from '@/ui/navigation/routes';

import { useDeleteProfileAvatarMutation, useUploadProfileAvatarMutation } from './mutations';
import { useProfileChange } from './useProfileChange';

const PURPOSE = 'profile';

/** Changes or deletes the profile picture. Parameters that ask for a picture open the choice of sources at once. */
export const usePictureChange = (params: Routes['EditProfile']) => {
  const { value } = useTranlator();
  const askForPicture = useAskForPicture('front', PURPOSE);
  const changeProfile = useProfileChange();
  const upload = useUploadProfileAvatarMutation();
  const remove = useDeleteProfileAvatarMutation();
  const [isChooserOpen, setChooserOpen] = useState(Boolean(params?.image));
  /** How much of the new picture has been sent, from 0 to 1; undefined when nothing is under way. */
  const [progress, setProgress] = useState<number>();

  /** Chosen when the phone ended the app: it goes out only when the user still wants it. */
  const [offered, setOffered] = useState<Picture>();
  useRescuedPicture(PURPOSE, setOffered);

  const change = async (request: () => Promise<unknown>) => {
    setChooserOpen(false);
    setProgress(0);
    await changeProfile({ request, successText: value.profile_update_success });
    setProgress(undefined);
  };

  const send = (picture: Picture) =>
    change(async () => {
      const formData = new FormData();
      formData.append('image', await toSquareFile(picture));
      await upload.mutateAsync({
        formData,
        progress: ({ loaded, total }) => setProgress(total ? loaded / total : 0),
      });
    });

  return {
    isChooserOpen,
    openChooser: () => setChooserOpen(true),
    closeChooser: () => setChooserOpen(false),
    progress,
    choose: async (source: PictureSource) => {
      const picture = await askForPicture(source);
      if (picture) await send(picture);
    },
    offer: {
      picture: offered,
      onTake: (picture: Picture) => {
        setOffered(undefined);
        void send(picture);
      },
      onClose: () => setOffered(undefined),
    },
    deletePicture: () => change(() => remove.mutateAsync()),
  };
};
