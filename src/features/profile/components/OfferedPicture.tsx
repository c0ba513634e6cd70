import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import type { Picture } from '@/platform/imagePicker';
import { ConfirmModeSheet } from '@/ui/sheets/ConfirmModeSheet';

type Props = { picture?: Picture; onTake: (picture: Picture) => void; onClose: () => void };

/** Asks whether a picture from before the app was ended is still to become the profile picture. */
export const OfferedPicture = ({ picture, onTake, onClose }: Props) => {
  const { value } = useTranlator();
  return (
    <ConfirmModeSheet
      isVisible={picture !== undefined}
      title={value.use_picture}
      customDescription={<Image source={picture?.uri} style={styles.picture} />}
      cancelTitle={value.cancel}
      confirmTitle={value.confirm}
      stateBtns="confirmBtnBig"
      onCancel={onClose}
      onConfirm={() => picture && onTake(picture)}
    />
  );
};

const styles = StyleSheet.create({ picture: { width: 160, height: 160, marginVertical: 12, borderRadius: 80 } });
