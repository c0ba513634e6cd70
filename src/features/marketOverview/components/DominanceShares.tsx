import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { getLatestShare, OTHERS, type IndexSeries } from '../indices';
import { MISSING } from '../summaryTexts';
import { overviewCard } from './overviewCard';

/** What each asset of the dominance chart holds of the market now. */
export const DominanceShares = ({ series }: { series: IndexSeries[] }) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[overviewCard, styles.card, { borderColor: color.COLOR_BORDER_200 }]}>
      {series.map(({ info, color: lineColor, history }, index) => {
        const share = getLatestShare(history);
        const ownName = getLocalizedLabel(info, language) || info?.symbol || MISSING;
        return (
          <ReadAsOne
            key={info?.id ?? info?.name}
            style={[
              styles.row,
              direction.row,
              index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.COLOR_BORDER_200 },
            ]}
          >
            <CoinLogo size={28} logo={info?.logo} coinColor={lineColor} />
            <View style={styles.names}>
              <Text size={13} weight="600" numberOfLines={1} style={[direction.align, { color: color.COLOR_TEXT_500 }]}>
                {info?.name === OTHERS ? value.dominance_others : ownName}
              </Text>
              {info?.symbol ? (
                <Text size={11} style={[direction.align, { color: color.COLOR_TEXT_200 }]}>
                  {info.symbol}
                </Text>
              ) : null}
            </View>
            <Text
              size={14}
              weight="600"
              style={{ color: standOut(lineColor ?? '', color.COLOR_SURFACE_100, 4.5), writingDirection: 'ltr' }}
            >
              {share === null ? MISSING : `${formatLocalNumber(share, 'en', 2, 2)}%`}
            </Text>
          </ReadAsOne>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: 16, paddingHorizontal: 14 },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
});
