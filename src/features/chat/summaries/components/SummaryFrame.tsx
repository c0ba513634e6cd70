/*
 * Provides the shared shell of the summary cards: a bordered frame, a header with an icon, and two
 * ready-made cards for the empty and the loading state. The empty card is built from the same
 * frame and header as a filled one. The skeleton shares the frame but rebuilds the header from
 * placeholder blocks, so its measures have to follow the real ones by hand.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

/**
 * The frame sets no gap between its children; each child brings its own vertical margins.
 */
export const SummaryFrame = ({ children }: { children: ReactNode }) => {
  const { color } = useTheme();
  return (
    <View style={[styles.frame, { borderColor: color.COLOR_OPACITY, backgroundColor: color.COLOR_SURFACE_100 }]}>
      {children}
    </View>
  );
};

type HeaderProps = {
  title: string;
  icon: Icon;
  /** Under the title. */
  children?: ReactNode;
  /** At the other end. */
  badge?: ReactNode;
};

/**
 * The icon is renamed to Drawing because JSX takes a lowercase tag for a built-in element, not a
 * component. The title column has flex 1, so it fills the free width and pushes the badge to the
 * far end.
 */
export const SummaryHeader = ({ title, icon: Drawing, children, badge }: HeaderProps) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={[styles.header, direction.row]}>
      <View style={[styles.icon, { borderColor: color.COLOR_OPACITY, backgroundColor: color.COLOR_PRIMARY_LIGHT }]}>
        <Drawing width={21} height={21} stroke={color.COLOR_PRIMARY} />
      </View>
      <View style={styles.title}>
        <Text size={15} weight="700" style={[direction.align, { color: color.COLOR_TEXT_500 }]}>
          {title}
        </Text>
        {children}
      </View>
      {badge}
    </View>
  );
};

/** Says why there is no summary yet. */
export const EmptySummary = ({ title, text }: { title: string; text: string }) => {
  // No children and no badge are passed, so the header shows just the icon and the title.
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <SummaryFrame>
      <SummaryHeader title={title} icon={Icons.Info} />
      <Text size={13} style={[styles.text, direction.text, { color: color.COLOR_TEXT_300 }]}>
        {text}
      </Text>
    </SummaryFrame>
  );
};

/** As high as a summary that nobody has opened yet. */
export const SummarySkeleton = ({ label }: { label: string }) => {
  // The blocks add up to the closed OpinionsCard without a bar: 48 + (16 + 13 + 10 + 13 + 16) + 44
  // = 160 here, and 48 + (12 + 46) + (10 + 44) = 160 there, as long as its header stays at the
  // minimum height. Change one of the two and the list jumps when the summary arrives.
  const direction = useDirection();
  return (
    <View accessible accessibilityLabel={label}>
      <SummaryFrame>
        <View style={[styles.header, direction.row]}>
          <Skeleton width={38} height={38} borderRadius={12} />
          <View style={[styles.title, styles.bars, direction.column]}>
            <Skeleton width={132} height={16} />
            <Skeleton width={105} height={10} />
          </View>
        </View>
        <View style={[styles.lines, direction.column]}>
          <Skeleton height={13} />
          <Skeleton width="86%" height={13} />
        </View>
        <Skeleton height={44} borderRadius={10} />
      </SummaryFrame>
    </View>
  );
};

/**
 * The icon box of 38 with radius 12 is repeated as numbers in SummarySkeleton, so change both
 * together.
 */
const styles = StyleSheet.create({
  frame: { padding: 13, marginVertical: 12, borderWidth: 1, borderRadius: 18 },
  header: { minHeight: 48, alignItems: 'center', gap: 10 },
  icon: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 12 },
  title: { flex: 1, gap: 2 },
  bars: { gap: 8 },
  lines: { gap: 10, marginVertical: 16 },
  text: { marginTop: 8, lineHeight: 23 },
});
