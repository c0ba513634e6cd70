import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { agree } from '@/core/language/agree';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { topicDetailUrl } from '@/data/requests/addresses';
import type { Navigation } from '@/ui/navigation/routes';
import { Text } from '@/ui/text/Text';

type Props = {
  /** The topic that holds the comments. */
  topicId: number;
  /** How many there are, where that is known. */
  comments?: number;
};

/** At the end of what is read: the way to its discussion on the hub. */
export const DiscussionBar = ({ topicId, comments }: Props) => {
  const navigation = useNavigation<Navigation>();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const count = comments === undefined ? '' : `${formatLocalNumber(comments, language)} `;
  return (
    <View style={[styles.bar, { backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_200 }]}>
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('TrendsDetail', { url: `${topicDetailUrl}/${topicId}` })}
        style={({ pressed }) => [styles.button, { backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 }]}
      >
        <Text size={15} weight="600" style={{ color: color.COLOR_ON_PRIMARY }}>
          {comments === 0 ? value.registered_your_comments : count + agree(comments, value.registered_comments_users)}
        </Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingTop: 8, paddingHorizontal: 20, paddingBottom: 20, borderTopWidth: 1 },
  button: { minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
