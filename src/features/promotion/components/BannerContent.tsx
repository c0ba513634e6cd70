/*
 * Draws the composed strip as one row: logo, title and a badge that only looks like a button. The
 * badge handles no press, as the strip around this row does that. Colours come from the palette
 * handed in and not from the theme, because the background is chosen by the server.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import type { Palette } from '@/core/theme/palettes';
import { usePictureFailure } from '@/ui/images/usePictureFailure';
import { Text } from '@/ui/text/Text';

import { isValidWebUrl } from '../content';
import type { StickyBanner } from '../models';

/** The strip that the app composes from what the server sent: a logo, a text and the look of a button. */
export const BannerContent = ({ banner, palette }: { banner: StickyBanner; palette: Palette }) => {
  const direction = useDirection();
  // A logo that fails to load drops out of the row, and the flexible title takes its room.
  const { hasFailed, fail } = usePictureFailure(banner.logo_url);
  // The check accepts spaces around the address, which is why the source is trimmed below.
  const hasLogo = !hasFailed && isValidWebUrl(banner.logo_url);
  return (
    <View style={[styles.row, direction.row]}>
      {hasLogo && <Image source={banner.logo_url.trim()} contentFit="contain" onError={fail} style={styles.logo} />}
      <Text
        weight={500}
        size={12}
        numberOfLines={2}
        style={[styles.title, { color: palette.COLOR_TEXT_300, ...direction.align }]}
      >
        {banner.title}
      </Text>
      {!!banner.button_text && (
        <View style={[styles.badge, { backgroundColor: palette.COLOR_PRIMARY }]}>
          <Text weight={700} size={10} numberOfLines={1} style={{ color: palette.COLOR_ON_PRIMARY }}>
            {banner.button_text}
          </Text>
        </View>
      )}
    </View>
  );
};

/**
 * The close button starts at 6 and is 26 wide, so it ends at 32; the left padding of 34 keeps the
 * row clear of it.
 */
const styles = StyleSheet.create({
  // the close button stands at the left
  row: { flex: 1, alignItems: 'center', gap: 10, paddingLeft: 34, paddingRight: 12 },
  logo: { width: 24, height: 24, borderRadius: 5 },
  title: { flex: 1, lineHeight: 20 },
  badge: {
    minWidth: 56,
    maxWidth: 80,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
