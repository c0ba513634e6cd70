import { Pressable, StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { IconNote, READING_SIDE } from '@/features/news';
import { Icons } from '@/ui/icons/Icons';

import type { Idea } from '../models';

/** How old an analysis is, how often it was read, and its page in the hub. */
export const IdeaToolbarDetail = ({ idea }: { idea: Idea }) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.bar, direction.row, { borderColor: color.COLOR_BORDER_200 }]}>
      <IconNote icon={Icons.Clock}>{getAge(idea.createdAt, language, useNow())}</IconNote>
      <Pressable
        accessibilityRole="link"
        disabled={!idea.url}
        hitSlop={14}
        onPress={() => void openUniversalUrl(idea.url)}
      >
        <IconNote icon={Icons.ServicesShare}>{value.show_more_in_hub}</IconNote>
      </Pressable>
      <IconNote icon={Icons.Views} name={value.topic_views}>
        {formatLocalNumber(idea.views, language)}
      </IconNote>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 16,
    marginHorizontal: READING_SIDE,
    paddingHorizontal: 16,
    paddingVertical: 11,
    borderWidth: 1,
    borderRadius: 8,
  },
});
