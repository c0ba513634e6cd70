/*
 * Lays out a banner's logo, title and button look in one row. Only the title is drawn in any case:
 * the logo needs a valid address and a load that has not failed, the badge a text that is not
 * empty. The badge is a plain view without a press handler of its own.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import type { Palette } from '@/core/theme/palettes';
import { Text } from '@/ui/text/Text';

import { isValidWebUrl } from '../content';
import type { StickyBanner } from '../models';

/** The strip that the app composes from what the server sent: a logo, a text and the look of a button. */
export const BannerContent = ({ banner, palette }: { banner: StickyBanner; palette: Palette }) => {
  const { language } = useTranlator();
  // One failed load takes the logo away for as long as this component stays mounted, and the title
  // gets its room.
  const [hasLogoFailed, setHasLogoFailed] = useState(false);
  const hasLogo = !hasLogoFailed && isValidWebUrl(banner.logo_url);
  // Persian turns the order of the row and the side of the title together; changing one alone
  // would part the text from the logo.
  const isPersian = language === 'fa';
  return (
    <View style={[styles.row, { flexDirection: isPersian ? 'row-reverse' : 'row' }]}>
      {hasLogo && (
        <Image
          source={banner.logo_url?.trim()}
          contentFit="contain"
          onError={() => setHasLogoFailed(true)}
          style={styles.logo}
        />
      )}
      <Text
        weight={500}
        size={12}
        numberOfLines={2}
        style={[styles.title, { color: palette.COLOR_TEXT_300, textAlign: isPersian ? 'right' : 'left' }]}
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
 * The wide padding is bound to the left, so it stays there even when the row is reversed.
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
