import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';
import { usePictureFailure } from '@/ui/images/usePictureFailure';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { HubTopic } from '../models';
import type { TopicImage } from '../topicImage';

export const RowTitle = ({ children }: { children: string }) => {
  const { color } = useTheme();
  return children ? (
    <WrittenText
      takesItsSide
      size={15}
      weight="700"
      numberOfLines={2}
      style={[styles.title, { color: color.COLOR_TEXT_500 }]}
    >
      {children}
    </WrittenText>
  ) : null;
};

export const RowExcerpt = ({ children, lines = 2 }: { children: string; lines?: number }) => {
  const { color } = useTheme();
  return children ? (
    <WrittenText takesItsSide size={13} numberOfLines={lines} style={[styles.excerpt, { color: color.COLOR_TEXT_300 }]}>
      {children}
    </WrittenText>
  ) : null;
};

export const RowPicture = ({ image, children }: { image: TopicImage; children?: ReactNode }) => {
  const { color } = useTheme();
  const { hasFailed, fail } = usePictureFailure(image.uri);
  return (
    <View style={[styles.picture, { aspectRatio: image.ratio, backgroundColor: color.COLOR_SURFACE_200 }]}>
      {!hasFailed && (
        <Image
          source={image.uri}
          recyclingKey={image.uri}
          contentFit="cover"
          onError={fail}
          style={StyleSheet.absoluteFill}
        />
      )}
      {children}
    </View>
  );
};

type SmallTextProps = {
  children: string;
  /** Takes no more room than it needs. */
  shrinks?: boolean;
};

export const SmallText = ({ children, shrinks }: SmallTextProps) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <Text
      size={11}
      numberOfLines={1}
      style={[shrinks ? styles.shrinking : styles.small, direction.text, { color: color.COLOR_TEXT_200 }]}
    >
      {children}
    </Text>
  );
};

export const Counter = ({ icon: Drawing, count }: { icon: Icon; count: number }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  return (
    <View style={styles.counter}>
      <Drawing width={15} height={15} stroke={color.COLOR_TEXT_300} />
      <Text size={11} style={{ color: color.COLOR_TEXT_200 }}>
        {formatLocalNumber(count, language)}
      </Text>
    </View>
  );
};

type FooterProps = {
  /** At the start. */
  note: string;
  row: Pick<HubTopic, 'views' | 'likes' | 'replies'>;
};

/** A note and how often the post was seen, liked and answered. */
export const RowFooter = ({ note, row: { views, likes, replies } }: FooterProps) => {
  const direction = useDirection();
  return (
    <View style={[styles.footer, direction.row]}>
      <SmallText>{note}</SmallText>
      <View style={styles.counters}>
        {views ? <Counter icon={Icons.Views} count={views} /> : null}
        {likes ? <Counter icon={Icons.Like} count={likes} /> : null}
        {replies === undefined ? null : <Counter icon={Icons.HubComment} count={replies} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { lineHeight: 24 },
  excerpt: { lineHeight: 22 },
  picture: { width: '100%', borderRadius: 8, overflow: 'hidden' },
  small: { flex: 1 },
  shrinking: { flexShrink: 1 },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  footer: { alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  counters: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
