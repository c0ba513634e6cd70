import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { HomeMarketRowSkeleton } from '@/features/coins';
import { LayoutConstants } from '@/ui/layout/constants';
import { viewportSkeletonCount } from '@/ui/states/viewportSkeletonCount';
import { Text } from '@/ui/text/Text';

type Props = { kind: MarketKind; isLoaded: boolean };

/** In place of rows: their placeholders while they load, else that there are none. */
export const MarketListEmpty = ({ kind, isLoaded }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { height } = useWindowDimensions();
  if (isLoaded) {
    return (
      <View style={styles.empty}>
        <Text style={{ color: color.COLOR_TEXT_200, textAlign: 'center' }}>{value.home_market_empty}</Text>
      </View>
    );
  }
  return (
    <View>
      {Array.from({ length: viewportSkeletonCount(height, LayoutConstants.COIN_ITEM_HEIGHT) }, (_, index) => (
        <HomeMarketRowSkeleton key={index} kind={kind} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ empty: { padding: 40 } });
