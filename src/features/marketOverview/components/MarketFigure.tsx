import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

type Props = {
  label: string;
  amount: string;
  /** The text colour when absent. */
  amountColor?: string;
  /** In small letters beside the amount. */
  note?: string;
  toman?: boolean;
  loading: boolean;
  /** The line below the amount. */
  children: ReactNode;
};

/** One figure of the whole market. */
export const MarketFigure = ({ label, amount, amountColor, note, toman, loading, children }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const style = { color: amountColor ?? color.COLOR_TEXT_500 };
  return (
    <ReadAsOne style={styles.cell}>
      <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
        {label}
      </Text>
      <View style={styles.amount}>
        {loading ? (
          <Skeleton width="75%" height={28} borderRadius={6} />
        ) : (
          <Text
            size={25}
            weight="700"
            toman={toman}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.text, { writingDirection: note && isPersian ? 'rtl' : 'ltr' }, style]}
          >
            {amount}
            {note ? <Text size={13} weight="500" style={style}>{` · ${note}`}</Text> : null}
          </Text>
        )}
      </View>
      <View style={styles.below}>{children}</View>
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 18 },
  amount: { alignSelf: 'stretch', height: 38, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  below: { alignSelf: 'stretch', height: 20, alignItems: 'center', justifyContent: 'center' },
});
