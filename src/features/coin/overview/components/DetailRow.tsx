import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { Numeric } from '@/data/coins/numeric';
import { Icons } from '@/ui/icons/Icons';
import { Skeleton } from '@/ui/loading/Skeleton';
import { TextModeSheet } from '@/ui/sheets/TextModeSheet';
import { Text } from '@/ui/text/Text';

import { type FigureKind, formatFigure } from '../figures';

type Props = {
  title: string;
  /** Absent: not known. */
  valueAmount?: Numeric;
  type: FigureKind;
  isRank?: boolean;
  /** Explains the figure. */
  infoModal?: string;
  showSkeleton: boolean;
  typeSkeleton?: 'small' | 'large';
};

/** A figure with its name. */
export const DetailRow = ({ title, valueAmount, type, isRank, infoModal, showSkeleton, typeSkeleton }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const [isExplained, setIsExplained] = useState(false);
  const prefix = isRank && valueAmount !== undefined ? '#' : '';
  const figure = prefix + formatFigure(valueAmount, type);
  return (
    <View style={[styles.row, direction.row]}>
      <View style={[styles.title, direction.row]}>
        <Text
          aria-hidden={!showSkeleton}
          weight="400"
          numberOfLines={2}
          style={{ color: color.COLOR_TEXT_300, flexShrink: 1 }}
        >
          {title}
        </Text>
        {infoModal ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${value.about_detail} ${title}`}
            hitSlop={14}
            onPress={() => setIsExplained(true)}
          >
            <Icons.Info width={16} height={16} stroke={color.COLOR_TEXT_200} />
          </Pressable>
        ) : null}
      </View>
      {showSkeleton ? (
        <Skeleton width={typeSkeleton === 'small' ? 31 : 131} height={12} />
      ) : (
        <Text
          // beside the button between them, the name and its figure cannot be one element
          accessibilityLabel={`${title}, ${figure}`}
          weight="500"
          numberOfLines={1}
          style={{ color: color.COLOR_TEXT_500, flexShrink: 0 }}
        >
          {figure}
        </Text>
      )}
      {isExplained && (
        <TextModeSheet
          isVisible
          title={title}
          description={infoModal}
          cancelTitle={value.close}
          onCancel={() => setIsExplained(false)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 25, alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, minWidth: 0, alignItems: 'center', gap: 6 },
});
