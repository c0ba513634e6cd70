import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { ImageViewer } from '@/ui/images/ImageViewer';
import { findPictureAddress } from '@/ui/images/pictureAddress';
import { RemoteImage } from '@/ui/images/RemoteImage';

type Props = {
  address: string;
  /** Says what a press opens; without it the picture can't be opened. */
  label?: string;
};

/** The picture above a text. */
export const HeadPicture = ({ address, label }: Props) => {
  const { color } = useTheme();
  const [openPicture, setOpenPicture] = useState<string>();
  const uri = label ? findPictureAddress(address) : undefined;
  const noPicture = <Icons.LogoIcon width={50} height={50} fill={color.COLOR_TEXT_100} />;
  return (
    <>
      <Pressable
        accessible={Boolean(uri)}
        importantForAccessibility={uri ? 'auto' : 'no'}
        accessibilityRole="button"
        accessibilityLabel={label}
        disabled={!uri}
        onPress={() => setOpenPicture(uri)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <RemoteImage
          source={address}
          placeholder={noPicture}
          fallbackComponent={noPicture}
          style={[styles.picture, { backgroundColor: color.COLOR_BACKGROUND_IMAGE }]}
        />
      </Pressable>
      <ImageViewer uri={openPicture} onClose={() => setOpenPicture(undefined)} />
    </>
  );
};

const styles = StyleSheet.create({ picture: { height: 210 }, pressed: { opacity: 0.8 } });
