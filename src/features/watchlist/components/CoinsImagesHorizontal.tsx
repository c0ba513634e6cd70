import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { isPictureAddress } from '@/ui/images/pictureAddress';
import { RoundPicture } from '@/ui/images/RoundPicture';

type Props = {
  images?: string[];
  /** The side of each picture's frame. */
  size: number;
};

/** Up to three overlapping pictures, the first on top. */
export const CoinsImagesHorizontal = ({ images = [], size }: Props) => {
  const { color } = useTheme();
  const shown = images.filter(isPictureAddress).slice(0, 3);
  return (
    <View style={{ height: '80%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }}>
      {shown.map((address, i) => (
        <View
          key={`${i} ${address}`}
          style={{
            width: size,
            height: size,
            marginRight: i < shown.length - 1 ? -7 : 0,
            zIndex: shown.length - i,
            borderRadius: 15,
            borderWidth: 1,
            borderColor: color.SECOND_BACKGROUND_COLOR,
            alignItems: 'center',
            justifyContent: 'center',
          }}
        >
          <RoundPicture address={address} size={size - 2} backgroundColor="transparent" />
        </View>
      ))}
    </View>
  );
};
