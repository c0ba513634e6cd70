import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import type { CoinVotes } from '../../models';
import { MultiLineChart } from './MultiLineChart';

/** What the users expect of the coin. */
export const VoteRow = ({ vote }: { vote?: CoinVotes | null }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <View style={{ gap: 4 }}>
      <View aria-hidden style={styles.sides}>
        <Text style={{ color: color.COLOR_RED_PRIMARY }}>{value.bearish}</Text>
        <Text style={{ color: color.COLOR_CHART_UP }}>{value.bullish}</Text>
      </View>
      <MultiLineChart
        names={[value.bearish, value.bullish]}
        leftPercent={vote?.bearish}
        rightPercent={vote?.bullish}
        showSkeleton={!vote}
      />
    </View>
  );
};

const styles = StyleSheet.create({ sides: { flexDirection: 'row', justifyContent: 'space-between' } });
