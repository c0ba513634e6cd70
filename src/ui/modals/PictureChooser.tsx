/*
 * Fills the picker with a gallery tile and a camera tile and turns the pressed index back into a
 * source. The row to delete appears only when the caller passes `onDelete`.
 */
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { PictureSource } from '@/platform/imagePicker';

import { Icons } from '../icons/Icons';
import { ImagePickerModal } from './ImagePickerModal';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Nothing closes after this call; the caller clears `isVisible`.
   */
  onChoose: (source: PictureSource) => void;
  /** Offers to delete the present picture. */
  onDelete?: () => void;
};

/**
 * In the order of the tiles below, since only the index comes back: 1 means `camera`. Reordering
 * one list without the other would swap the sources.
 */
const sources: PictureSource[] = ['gallery', 'camera'];

/** Asks whether a picture is to be chosen or taken. */
export const PictureChooser = ({ isVisible, onClose, onChoose, onDelete }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const icon = { width: 34, height: 34, stroke: color.COLOR_PRIMARY };
  return (
    <ImagePickerModal
      isVisible={isVisible}
      onClose={onClose}
      title={value.choose_picture}
      options={[
        { title: value.gallery, icon: <Icons.Gallery {...icon} /> },
        { title: value.camera, icon: <Icons.Camera {...icon} /> },
      ]}
      onSelect={(index) => onChoose(sources[index] ?? 'gallery')}
      delete={Boolean(onDelete)}
      onDelete={onDelete}
    />
  );
};
