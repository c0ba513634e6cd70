import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';

const Card = ({ children }: { children: ReactNode }) => {
  const { color } = useTheme();
  return <View style={[styles.card, useDirection().column, { borderColor: color.COLOR_BORDER_200 }]}>{children}</View>;
};

/** The children stand at the other end. */
const Author = ({ children }: { children?: ReactNode }) => {
  const direction = useDirection();
  return (
    <View style={[styles.author, direction.row]}>
      <Skeleton width={34} height={34} borderRadius={17} />
      <View style={[styles.names, direction.column]}>
        <Skeleton width={90} height={13} />
        <Skeleton width={50} height={10} />
      </View>
      {children}
    </View>
  );
};

const Lines = ({ height, widths }: { height: number; widths: `${number}%`[] }) =>
  widths.map((width, line) => <Skeleton key={line} width={width} height={height} />);

const FollowButton = () => <Skeleton width={96} height={32} borderRadius={8} />;
const Picture = () => <Skeleton borderRadius={8} style={styles.picture} />;

const Footer = ({ width }: { width: number }) => (
  <View style={[styles.footer, useDirection().row]}>
    <Skeleton width={width} height={14} />
  </View>
);

type TrendProps = { variant?: 'topic' | 'reply'; hideHeader?: boolean };

/** Stands in for a `TrendItem`. */
export const TrendItemSkeleton = ({ variant = 'topic', hideHeader }: TrendProps) => {
  const isReply = variant === 'reply';
  return (
    <Card>
      {!hideHeader && <Author>{!isReply && <FollowButton />}</Author>}
      {isReply ? (
        <>
          <Skeleton width="60%" height={11} />
          <Lines height={13} widths={['100%', '100%', '70%']} />
        </>
      ) : (
        <>
          <Lines height={16} widths={['100%', '65%']} />
          <Lines height={13} widths={['100%', '85%']} />
          <Picture />
        </>
      )}
      <Footer width={hideHeader ? 56 : 90} />
    </Card>
  );
};

/** Stands in for the card of an analysis. */
export const IdeaListSkeleton = () => (
  <Card>
    <Author>
      <FollowButton />
    </Author>
    <Lines height={16} widths={['100%', '60%']} />
    <Lines height={13} widths={['100%', '80%']} />
    <Picture />
    <Footer width={90} />
  </Card>
);

/** Stands in for a row of topics. */
export const TopicsItemSkeleton = () => (
  <Card>
    <Author>
      <Skeleton width={64} height={18} borderRadius={9} />
    </Author>
    <Lines height={16} widths={['100%', '70%']} />
    <Lines height={13} widths={['100%', '85%']} />
    <Footer width={40} />
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, marginBottom: 12, borderWidth: 1, borderRadius: 12 },
  author: { width: '100%', alignItems: 'center', gap: 8 },
  names: { flex: 1, gap: 6 },
  picture: { height: undefined, aspectRatio: 16 / 9 },
  footer: { width: '100%', justifyContent: 'flex-end' },
});
