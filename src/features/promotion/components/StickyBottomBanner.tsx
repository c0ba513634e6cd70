/*
 * Draws a banner in one of two forms, a ready-made picture or a strip composed by BannerContent,
 * with a close button on top. It keeps no state: closing and a picture that fails are reported to
 * the caller, which decides whether the strip stays. Both forms share one press target, taken from
 * the banner's addresses.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { lightPalette } from '@/core/theme/palettes';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { openUniversalUrl } from '@/core/utils/links';
import { Icons } from '@/ui/icons/Icons';

import { getStickyBannerTarget } from '../content';
import type { StickyBanner } from '../models';
import { getBannerColors } from '../palette';
import { BannerContent } from './BannerContent';

/**
 * The two borders are part of this height and leave 42 inside. The close button of 26 at top 8
 * therefore has 8 below it as well.
 */
export const STICKY_BANNER_HEIGHT = 44;

const words = {
  fa: { close: 'بستن بنر', advertisement: 'تبلیغات' },
  en: { close: 'Close banner', advertisement: 'Advertisement' },
};

type Props = {
  banner: StickyBanner;
  onClose: () => void;
  /**
   * Concerns the picture form only; a logo that fails is dealt with inside BannerContent.
   */
  onImageError: () => void;
};

/** The promotion over the tab bar. */
export const StickyBottomBanner = ({ banner, onClose, onImageError }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const isPicture = banner.is_gif;
  // Undefined when the banner has no usable address. The strip is then disabled and is announced
  // as an image or a button instead of a link.
  const target = getStickyBannerTarget(banner);
  // Used by the composed form only. A picture has the theme's surface behind it, and its close
  // icon takes a fixed light-palette colour over a half-transparent disc, since nothing is known
  // of the colours in the picture.
  const { background, palette } = getBannerColors(banner.bg_color);
  const roleWithoutTarget = isPicture ? 'image' : 'button';

  return (
    <View style={[styles.strip, { backgroundColor: isPicture ? color.COLOR_SURFACE_100 : background }]}>
      <Pressable
        accessibilityRole={target ? 'link' : roleWithoutTarget}
        accessibilityLabel={banner.title || banner.name || words[language].advertisement}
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
        accessibilityLabel={words[language].close}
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
