/*
 * Draws one slide as a single button, in layers where the later cover the earlier: picture,
 * gradient, coin chips, title. The gradient darkens towards the bottom, so that the title stays
 * readable on a bright picture. The size comes from the caller through `style`, as the layers are
 * placed absolutely and give the card none.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';

import { Icons } from '../icons/Icons';
import { type ChipCoin, CoinChips } from '../images/CoinChips';
import { RemoteImage } from '../images/RemoteImage';
import { Text } from '../text/Text';

export type Slide = {
  title: string;
  /** The picture, else its small form. */
  imageUrl?: string;
  thumbnail?: string;
  /** What an analysis is about. */
  coins?: ChipCoin[];
};

type Props = { slide: Slide; onPress: () => void; style: StyleProp<ViewStyle> };

export const SlideCard = ({ slide, onPress, style }: Props) => {
  const { color } = useTheme();
  // `||` further down passes over an empty `imageUrl` too, and the length check on `coins` keeps a
  // bare 0 from being drawn outside a `Text`.
  const { title, imageUrl, thumbnail, coins } = slide;
  const shade = (opacity: number) => colorToHexWithOpacity(color.COLOR_SHADOW, opacity);
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={title} onPress={onPress} style={style}>
      <RemoteImage
        source={imageUrl || thumbnail}
        fallbackComponent={<Icons.EmptyList width={80} height={80} />}
        style={[StyleSheet.absoluteFill, { backgroundColor: color.COLOR_BORDER_100 }]}
      />
      <LinearGradient colors={[shade(0), shade(0.4), shade(1)]} style={StyleSheet.absoluteFill} />
      {coins && coins.length > 0 && (
        <View style={styles.coins}>
          <CoinChips coins={coins} />
        </View>
      )}
      <View style={styles.title}>
        <Text size={18} weight="medium" numberOfLines={2} style={[styles.text, { color: color.COLOR_TEXT_ON }]}>
          {title}
        </Text>
      </View>
    </Pressable>
  );
};

/**
 * The title ends 22 above the bottom edge, clear of the bars of `Dots`: their row spans 5 to 25,
 * and a bar 3 high in its middle reaches 16.5.
 */
const styles = StyleSheet.create({
  coins: { position: 'absolute', top: 10, left: 10, right: 10 },
  title: { position: 'absolute', bottom: 22, left: 30, right: 30 },
  text: { textAlign: 'center', lineHeight: 30 },
});
