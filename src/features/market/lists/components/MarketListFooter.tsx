import { Pressable, StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { Text } from '@/ui/text/Text';

import { HomeMarketRowSkeleton } from '../../coins/components/HomeMarketRowSkeleton';

type Props = { kind: MarketKind; isLoadingMore: boolean; isError: boolean; isFetching: boolean; onRetry: () => void };

/** The end of the loaded rows: what comes next, or that it could not be loaded. */
export const MarketListFooter = ({ kind, isLoadingMore, isError, isFetching, onRetry }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  if (!isError) return isLoadingMore ? <HomeMarketRowSkeleton kind={kind} /> : null;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isFetching}
      onPress={onRetry}
      style={({ pressed }) => [styles.retry, { opacity: pressed || isFetching ? 0.5 : 1 }]}
    >
      <Text size={13} weight="500" style={[styles.text, { color: color.COLOR_PRIMARY }]}>
        {`${value.home_market_list_error} · ${value.try_again}`}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  retry: { minHeight: 64, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 12 },
  text: { textAlign: 'center', lineHeight: 22 },
});
