import { StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { IconNote } from '../../components/IconNote';
import type { News } from '../models';
import { VoteButtons } from './VoteButtons';

/** In a row: how old the news is, and its votes in Persian. With `detail` the question what the reader thinks of it. */
export const BreakingToolbar = ({ item, detail }: { item: News; detail?: boolean }) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const now = useNow();
  if (detail) {
    return (
      <View style={[styles.line, styles.box, direction.row, { backgroundColor: color.COLOR_SURFACE_200 }]}>
        <Text size={12} style={[styles.question, direction.text, { color: color.COLOR_TEXT_300 }]}>
          {value.opinion_about_news_title}
        </Text>
        <VoteButtons item={item} />
      </View>
    );
  }
  return (
    <View style={[styles.line, direction.row]}>
      <IconNote icon={Icons.Clock}>{getAge(item.createdAt, language, now)}</IconNote>
      {language === 'fa' && <VoteButtons item={item} />}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { minHeight: 44, alignItems: 'center', justifyContent: 'space-between', gap: 8, pointerEvents: 'box-none' },
  box: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 10 },
  question: { flex: 1 },
});
