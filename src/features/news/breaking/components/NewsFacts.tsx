import { Pressable, StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { Icons } from '@/ui/icons/Icons';

import { IconNote } from '../../components/IconNote';
import { READING_SIDE } from '../../components/ReadingPage';
import type { News } from '../models';
import { BreakingToolbar } from './BreakingToolbar';

/** At the end of the news: the reader's opinion, who wrote it, where and when. */
export const NewsFacts = ({ news }: { news: News }) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { author, link, createdAt } = news;
  return (
    <View style={styles.facts}>
      <BreakingToolbar item={news} detail />
      <View style={[styles.box, useDirection().row, { borderColor: color.COLOR_BORDER_200 }]}>
        <IconNote icon={Icons.Autor}>{author}</IconNote>
        {link ? (
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={value.source}
            onPress={() => void openUniversalUrl(link)}
            style={({ pressed }) => [styles.source, pressed && { opacity: 0.6 }]}
          >
            <IconNote icon={Icons.Source}>{value.source}</IconNote>
          </Pressable>
        ) : null}
        <IconNote icon={Icons.Clock}>{getAge(createdAt, language, useNow())}</IconNote>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  facts: { gap: 10, paddingTop: 20, paddingHorizontal: READING_SIDE },
  box: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
  },
  source: { minWidth: 44, height: 44, justifyContent: 'center' },
});
