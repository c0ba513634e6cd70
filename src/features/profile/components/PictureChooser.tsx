import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { PictureSource } from '@/platform/imagePicker';
import { Icons } from '@/ui/icons/Icons';
import { ImagePickerModal } from '@/ui/modals/ImagePickerModal';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  onChoose: (source: PictureSource) => void;
  onDelete: () => void;
};

const sources: PictureSource[] = ['gallery', 'camera'];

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
      delete
      onDelete={onDelete}
    />
  );
};
