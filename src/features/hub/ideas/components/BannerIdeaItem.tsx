import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { Icons } from '@/ui/icons/Icons';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { IdeaAd } from '../models';

/** An advertisement among the analyses; Persian in both languages. */
export const BannerIdeaItem = ({ ad }: { ad: IdeaAd }) => {
  const { color } = useTheme();
  const emptyPicture = <Icons.EmptyList width={80} height={80} />;
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={[ad.advertiser, ad.title].filter(Boolean).join('، ')}
      onPress={() => void openUniversalUrl(ad.destination)}
      style={({ pressed }) => [
        styles.card,
        { borderColor: color.COLOR_BORDER_200, backgroundColor: color.COLOR_SURFACE_100, opacity: pressed ? 0.75 : 1 },
      ]}
    >
      <View style={styles.advertiser}>
        <WrittenText size={14} weight="bold" numberOfLines={1} style={[styles.name, { color: color.COLOR_TEXT_500 }]}>
          {ad.advertiser}
        </WrittenText>
        {ad.logoUrl ? <CoinLogo size={24} logo={ad.logoUrl} /> : null}
      </View>
      <RemoteImage
        source={ad.pictureUrl}
        placeholder={emptyPicture}
        fallbackComponent={emptyPicture}
        style={[styles.picture, { backgroundColor: color.COLOR_BACKGROUND_IMAGE }]}
      />
      <View style={styles.texts}>
        <WrittenText takesItsSide numberOfLines={1} style={[styles.text, { color: color.COLOR_TEXT_500 }]}>
          {ad.title}
        </WrittenText>
        <WrittenText takesItsSide numberOfLines={2} style={[styles.text, { color: color.COLOR_TEXT_300 }]}>
          {ad.description}
        </WrittenText>
      </View>
      <View style={styles.bottom}>
        {ad.buttonText ? (
          <View style={[styles.action, { borderColor: color.COLOR_BORDER_200 }]}>
            <Text size={12} style={{ color: color.COLOR_PRIMARY }}>
              {ad.buttonText}
            </Text>
          </View>
        ) : (
          <View />
        )}
        <Text
          size={10}
          weight="bold"
          style={[styles.mark, { color: color.COLOR_TEXT_300, backgroundColor: color.COLOR_SURFACE_200 }]}
        >
          ADS
        </Text>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    height: LayoutConstants.IdeaItemHeight,
    padding: 16,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
  },
  advertiser: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  name: { flexShrink: 1, textAlign: 'right' },
  picture: { height: LayoutConstants.IdeaImageHeight, marginTop: 14, marginBottom: 8, borderRadius: 5 },
  texts: { flex: 1, gap: 4 },
  text: { lineHeight: 20 },
  bottom: { height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  action: { height: 30, justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1, borderRadius: 30 },
  mark: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, overflow: 'hidden' },
});
