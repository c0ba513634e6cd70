import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { isPictureAddress } from '@/ui/images/pictureAddress';
import { RoundPicture } from '@/ui/images/RoundPicture';

type Props = {
  images?: string[];
  /** The side of each picture's frame. */
  size: number;
};

const OVERLAP = 7;

/** Up to three overlapping pictures, the first on top; those without room are left out. */
export const CoinsImagesHorizontal = ({ images = [], size }: Props) => {
  const { color } = useTheme();
  const shown = images.filter(isPictureAddress).slice(0, 3);
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        flexShrink: 1,
        height: size,
        // a hair more than they need, or a rounded width would leave out the last one
        width: shown.length && shown.length * (size - OVERLAP) + OVERLAP + 1,
        overflow: 'hidden',
      }}
    >
      {shown.map((address, i) => (
        <View
          key={`${i} ${address}`}
          style={{
            width: size,
            height: size,
            marginLeft: i > 0 ? -OVERLAP : 0,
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
