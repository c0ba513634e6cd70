import { useIsFocused } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { readNumber } from '@/data/requests/readers';
import { useLiveTether, useMarketHeaderQuery } from '@/features/coins';
import { AnimatedPriceText } from '@/ui/text/AnimatedPriceText';

import { useTouchedPoint } from '../series/useChartPress';
import { ChangeText } from './ChangeText';
import { formatTomanPrice } from './formatTomanPrice';
import type { HeaderProps } from './HeaderProps';
import { IndexHeader } from './IndexHeader';

/** What a dollar costs in Toman: now, or at the point under the finger. */
export const DollarHeaderChart = ({ chart, chartPath: { points }, press, width }: HeaderProps) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const tether = useLiveTether(useMarketHeaderQuery().data.tether, useIsFocused());
  const touched = useTouchedPoint(press, points);
  const point = touched ?? points.at(-1);
  const live = touched ? undefined : readNumber(tether?.price_irt);
  const price = live || (point?.tomanPriceNumber ?? 0);
  const liveChange = live && !chart.rangeIndex ? readNumber(tether?.price_change_percent_24h) : undefined;
  return (
    <IndexHeader title={value.tetherToToman} width={width} isReady={Boolean(point)}>
      <AnimatedPriceText
        value={price}
        formattedValue={formatTomanPrice(price, language)}
        toman
        identityKey={touched ? 'point' : 'live'}
        transition={!touched}
        weight="500"
        initColor={color.COLOR_TEXT_500}
      />
      <ChangeText value={liveChange ?? point?.percentChangeNumber ?? 0} />
    </IndexHeader>
  );
};
