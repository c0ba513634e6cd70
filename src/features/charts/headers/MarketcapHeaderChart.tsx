import { useTranlator } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { readNumber } from '@/data/requests/readers';
import { useMarketHeaderQuery } from '@/features/coins';
import { Text } from '@/ui/text/Text';

import { useTouchedPoint } from '../series/useChartPress';
import { ChangeText } from './ChangeText';
import type { HeaderProps } from './HeaderProps';
import { IndexHeader } from './IndexHeader';

/** What all coins are worth: now, or at the point under the finger. */
export const MarketcapHeaderChart = ({ chart, chartPath: { points }, press, width }: HeaderProps) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { market_cap: marketCap } = useMarketHeaderQuery().data;
  const touched = useTouchedPoint(press, points);
  const point = touched ?? points.at(-1);
  const live = touched ? undefined : readNumber(marketCap.value_usd);
  const liveChange = live && !chart.rangeIndex ? readNumber(marketCap.value_change_percent_24h) : undefined;
  return (
    <IndexHeader title={value.marketcap} width={width} isReady={Boolean(point)}>
      <Text weight="500" style={{ color: color.COLOR_TEXT_500 }}>
        {live ? defaultFormatters.format(live, 'usd') : point?.usdPrice}
      </Text>
      <ChangeText value={liveChange ?? point?.percentChangeNumber ?? 0} />
    </IndexHeader>
  );
};
