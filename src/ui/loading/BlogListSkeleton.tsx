import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import type { Icon } from '../icons/icon';
import { Icons } from '../icons/Icons';
import { Skeleton } from './Skeleton';

/** The picture stands where reading begins. */
const useRow = () => (useTranlator().language === 'fa' ? styles.row : styles.mirrored);

const Figure = ({ icon: Drawing, width = 15 }: { icon: Icon; width?: number }) => {
  const { color } = useTheme();
  return (
    <View style={[useRow(), styles.figure]}>
      <Skeleton width={width} height={10} />
      <Drawing width={16} height={16} stroke={color.COLOR_SKELETON} />
    </View>
  );
};

const Pill = ({ children }: { children: ReactNode }) => {
  const { color } = useTheme();
  return <View style={[styles.pill, { borderColor: color.COLOR_SKELETON }]}>{children}</View>;
};

type Props = {
  /** Of search results: without figures, and without room at the sides. */
  isSearch?: boolean;
  isArticle?: boolean;
};

/** Stands in for a row of news, or as the flags say. */
export const BlogListSkeleton = ({ isSearch, isArticle }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const row = useRow();
  return (
    <View style={[row, styles.entry, !isSearch && styles.sides, { borderColor: color.COLOR_BORDER_100 }]}>
      <View style={styles.text}>
        <Skeleton height={12} />
        <Skeleton height={12} />
        <View style={[row, styles.toolbar]}>
          {!isSearch && isArticle && (
            <View style={styles.figures}>
              <Figure icon={Icons.Comment} />
              <Figure icon={Icons.Like} />
            </View>
          )}
          {!isSearch && !isArticle && isPersian && (
            <View style={styles.figures}>
              <Pill>
                <Figure icon={Icons.Desc} />
              </Pill>
              <Pill>
                <Figure icon={Icons.Asc} />
              </Pill>
            </View>
          )}
          <View style={[styles.age, isPersian && styles.ageAtRight]}>
            <Figure icon={Icons.Clock} width={60} />
          </View>
        </View>
      </View>
      <Skeleton width={80} height={80} borderRadius={5} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  mirrored: { flexDirection: 'row-reverse' },
  entry: { height: 100, alignItems: 'center', gap: 12, borderBottomWidth: 1 },
  sides: { marginHorizontal: 20 },
  text: { flex: 1, height: 80, gap: 10 },
  toolbar: { flex: 1, alignItems: 'flex-end' },
  figures: { flexDirection: 'row', gap: 8 },
  figure: { alignItems: 'center', gap: 5 },
  pill: { paddingVertical: 3, paddingHorizontal: 8, borderWidth: 1, borderRadius: 15 },
  age: { flex: 1, alignItems: 'flex-start' },
  ageAtRight: { alignItems: 'flex-end' },
});
