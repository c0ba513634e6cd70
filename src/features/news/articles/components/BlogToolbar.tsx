import { StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { Icons } from '@/ui/icons/Icons';

import { IconNote } from '../../components/IconNote';
import type { Article } from '../models';
import { HeartButton } from './HeartButton';

/** How old an article is, what readers wrote about it and how many like it. */
export const BlogToolbar = ({ item }: { item: Article }) => {
  const { value, language } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.line, direction.row]}>
      <IconNote icon={Icons.Clock}>{getAge(item.createdAt, 'fa', useNow())}</IconNote>
      <View style={[styles.figures, direction.row]}>
        <HeartButton item={item} />
        <IconNote icon={Icons.Comment} name={value.title_list_comments}>
          {formatLocalNumber(item.comments, language)}
        </IconNote>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { minHeight: 44, alignItems: 'center', justifyContent: 'space-between', gap: 8, pointerEvents: 'box-none' },
  figures: { alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
});
