import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { newImageURL } from '@/data/requests/addresses';
import { RemoteImage } from '@/ui/images/RemoteImage';

export const PICTURE = 20;

/** From the picture on top to the one beneath the others. */
export const getPicturePlaces = (side: number) => [
  { left: side - PICTURE, top: side - PICTURE, zIndex: 3 },
  { left: 0, top: side - PICTURE, zIndex: 2 },
  { left: (side - PICTURE) / 2, top: 0, zIndex: 1 },
];

type Props = {
  /** Up to three are shown. */
  idImages: number[];
  /** The side of the square that they fill. */
  contentSize: number;
};

/** The logos of a few coins, in a cluster. */
export const CategoriesImages = ({ idImages, contentSize }: Props) => {
  const { color } = useTheme();
  const disc = [styles.disc, { backgroundColor: color.COLOR_SURFACE_200, borderColor: color.COLOR_SURFACE_100 }];
  return (
    <View style={{ width: contentSize, height: contentSize }}>
      {getPicturePlaces(contentSize).map((place, index) => {
        const id = idImages[index];
        return id ? (
          <RemoteImage
            key={id}
            source={`${newImageURL}/${id}/64x64.png`}
            resizeMode="contain"
            placeholder={<View style={disc} />}
            style={[disc, place]}
          />
        ) : null;
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  disc: { position: 'absolute', width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, borderWidth: 1 },
});
