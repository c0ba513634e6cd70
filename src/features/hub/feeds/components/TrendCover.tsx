import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { Text } from '@/ui/text/Text';

import { hubTexts } from '../../texts';

type Props = { onRefresh: () => Promise<unknown>; onOpenHotFeed: () => void };

/** The personal feed of somebody who follows nobody yet. */
export const TrendCover = ({ onRefresh, onOpenHotFeed }: Props) => {
  const { color, theme } = useTheme();
  const bottomInset = useTabBarInset();
  const [Top, Bottom] =
    theme === 'light' ? [Icons.TrendTopLight, Icons.TrendBottomLight] : [Icons.TrendTopDark, Icons.TrendBottomDark];
  return (
    <ScrollView
      refreshControl={<PullRefreshControl refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={[styles.page, { paddingBottom: bottomInset }]}
    >
      <View style={styles.top}>
        <Top width="100%" height="100%" />
      </View>
      <Text size={16} weight="700" style={[styles.text, { color: color.COLOR_TEXT_500 }]}>
        {hubTexts.coverTitle}
      </Text>
      <Text size={14} style={[styles.text, { color: color.COLOR_TEXT_300 }]}>
        {hubTexts.coverText}
      </Text>
      <View style={styles.bottom}>
        <Bottom width="100%" height="100%" />
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={onOpenHotFeed}
        style={({ pressed }) => [styles.button, { backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 }]}
      >
        <Text size={14} weight="500" style={{ color: color.COLOR_ON_PRIMARY }}>
          {hubTexts.openHotFeed}
        </Text>
      </Pressable>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 20 },
  top: { flex: 2.5, minHeight: 150 },
  bottom: { flex: 1, minHeight: 60 },
  text: { textAlign: 'center', writingDirection: 'rtl', lineHeight: 26 },
  button: { height: 44, marginVertical: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
});
