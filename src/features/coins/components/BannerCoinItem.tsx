/*
 * Draws a sponsored row with logo, name, title and a coloured label, and opens its link on a
 * press. CoinItem hands a record over to it when banner_destination is set. The whole row is one
 * link: the label looks like a button but is plain text that takes no press of its own.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { ListCoin } from '../models';

/** A sponsored row among the coins, shown in Persian only. */
export const BannerCoinItem = ({ item }: { item: ListCoin }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  // Stands after the hooks, which React needs to run in the same order on every render. An entry
  // that returns null here still keeps its place in the data of its list.
  if (language !== 'fa' || item.position_obj !== 'top') return null;
  // filter(Boolean) drops a missing name or title, so that the spoken label does not begin or end
  // with a stray blank. The logo's placeholder has the same 32 by 32 style as the picture, which
  // keeps the texts in place while there is none. The label falls back to a Persian wording, which
  // suits a row that is drawn in that language alone.
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={[item.exchange_name, item.title].filter(Boolean).join(' ')}
      onPress={() => void openUniversalUrl(item.banner_destination)}
      style={styles.banner}
    >
      <View style={[styles.content, { borderBottomColor: color.PRIMARY_BORDER_COLOR }]}>
        <View style={styles.mark}>
          <Text size={10} weight="light" style={{ color: color.COLOR_TEXT_400 }}>
            ADS
          </Text>
        </View>
        <View style={styles.offer}>
          <RemoteImage source={item.logo_url} placeholder={<View style={styles.logo} />} style={styles.logo} />
          <View style={styles.texts}>
            <WrittenText
              size={14}
              weight="bold"
              numberOfLines={1}
              style={[styles.left, { color: color.COLOR_TEXT_500 }]}
            >
              {item.exchange_name}
            </WrittenText>
            <View style={styles.line}>
              <WrittenText
                size={12}
                numberOfLines={1}
                style={[styles.title, styles.left, { color: color.COLOR_TEXT_200 }]}
              >
                {item.title}
              </WrittenText>
              <View style={[styles.button, { backgroundColor: color.COLOR_PRIMARY }]}>
                <Text size={12} style={{ color: color.COLOR_ON_PRIMARY }}>
                  {item.button_text || 'معامله کنید'}
                </Text>
              </View>
            </View>
          </View>
        </View>
      </View>
    </Pressable>
  );
};

/**
 * mark and offer divide the width 0.76 to 7.5, which leaves the mark about 9 percent. title takes
 * what the button leaves of its line, so a long one is cut off instead of pushing the button out.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', height: 60, paddingHorizontal: 20 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  mark: { flex: 0.76 },
  offer: { flex: 7.5, flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 32, height: 32, borderRadius: 16 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  left: { textAlign: 'left' },
  title: { flex: 1, lineHeight: 20 },
  button: { height: 27, borderRadius: 8, paddingHorizontal: 10, justifyContent: 'center' },
});
