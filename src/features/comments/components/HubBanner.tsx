import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { topicDetailUrl } from '@/data/requests/addresses';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

/** Leads to the comments that the app does not show. */
export const HubBanner = ({ topicId }: { topicId: string | number }) => {
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => void openUniversalUrl(`${topicDetailUrl}/${topicId}`)}
      style={[styles.banner, { backgroundColor: color.COLOR_PRIMARY_LIGHT }]}
    >
      <Icons.Link width={16} height={16} stroke={color.COLOR_PRIMARY} />
      <Text size={12} numberOfLines={1} style={[styles.text, { color: color.COLOR_TEXT_500 }]}>
        برای دیدن همه نظرات کاربران به هاب مراجعه کنید
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  banner: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  text: { flex: 1, textAlign: 'right' },
});
