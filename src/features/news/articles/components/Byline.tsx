import { StyleSheet, View } from 'react-native';

import { formatPersianTime } from '@/core/dates/dates';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { WrittenText } from '@/ui/text/WrittenText';

import { IconNote } from '../../components/IconNote';
import { READING_SIDE } from '../../components/ReadingPage';
import type { ArticleDetail } from '../models';

/** Who wrote an article, and when. */
export const Byline = ({ article }: { article: ArticleDetail }) => {
  const { color } = useTheme();
  const { author, authorAvatar, publishedAt } = article;
  return (
    <View style={[styles.line, { borderColor: color.COLOR_BORDER_200 }]}>
      <View style={styles.author}>
        <RemoteImage
          source={authorAvatar}
          placeholder={<View />}
          fallbackComponent={<Icons.ProfileMenu width={36} height={36} stroke={color.COLOR_TEXT_200} />}
          style={styles.avatar}
        />
        <WrittenText size={13} weight="500" numberOfLines={1} style={[styles.name, { color: color.COLOR_TEXT_300 }]}>
          {author}
        </WrittenText>
      </View>
      {publishedAt ? <IconNote icon={Icons.Clock}>{formatPersianTime(publishedAt)}</IconNote> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: READING_SIDE,
    paddingVertical: 10,
    borderBottomWidth: 1,
  },
  author: { flexShrink: 1, flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  name: { flexShrink: 1 },
});
