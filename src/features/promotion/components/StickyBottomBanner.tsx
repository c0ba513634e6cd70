import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';

import { lightPalette } from '@/core/theme/palettes';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { openUniversalUrl } from '@/core/utils/links';
import { Icons } from '@/ui/icons/Icons';

import { getStickyBannerTarget } from '../content';
import type { StickyBanner } from '../models';
import { getBannerColors } from '../palette';
import { BannerContent } from './BannerContent';

export const STICKY_BANNER_HEIGHT = 44;

type Props = {
  banner: StickyBanner;
  onClose: () => void;
  onImageError: () => void;
};

/** The promotion over the tab bar. */
export const StickyBottomBanner = ({ banner, onClose, onImageError }: Props) => {
  const isPicture = banner.is_gif;
  const target = getStickyBannerTarget(banner);
  const { background, palette } = getBannerColors(banner.bg_color);
  const roleWithoutTarget = isPicture ? 'image' : 'button';

  return (
    <View style={[styles.strip, !isPicture && { backgroundColor: background }]}>
      <Pressable
        accessibilityRole={target ? 'link' : roleWithoutTarget}
        accessibilityLabel={banner.title || banner.name || 'تبلیغات'}
        disabled={!target}
        onPress={() => void openUniversalUrl(target)}
        style={styles.content}
      >
        {isPicture ? (
          <Image source={banner.gif.trim()} contentFit="fill" onError={onImageError} style={styles.content} />
        ) : (
          <BannerContent banner={banner} palette={palette} />
        )}
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="بستن بنر"
        hitSlop={9}
        onPress={onClose}
        style={[styles.close, isPicture && styles.closeOnPicture]}
      >
        <Icons.Close width={16} height={16} stroke={isPicture ? lightPalette.COLOR_TEXT_ON : palette.COLOR_TEXT_500} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    height: STICKY_BANNER_HEIGHT,
    overflow: 'hidden',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colorToHexWithOpacity(lightPalette.COLOR_PRIMARY, 0.2),
  },
  content: { width: '100%', height: '100%' },
  close: {
    position: 'absolute',
    top: 8,
    left: 6,
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeOnPicture: { backgroundColor: colorToHexWithOpacity(lightPalette.COLOR_SHADOW, 0.5) },
});
