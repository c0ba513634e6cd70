import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { LayoutConstants } from '@/ui/layout/constants';

import type { PortfolioChart } from '../models';
import { getChartDateLabels } from '../series/dateLabels';
import { useTouchedPoint } from '../series/useChartPress';
import type { BaseChoice } from './BaseChoice';
import type { HeaderProps } from './HeaderProps';
import { PortfoChartHeaderCard } from './PortfoChartHeaderCard';
import { getPastValue, getProfit, getValue } from './portfolioFigures';
import { ShownButton } from './ShownButton';

type Props = Omit<HeaderProps<PortfolioChart>, 'width'> & { base: BaseChoice; changeProtfoType: () => void };

const CONTROLS_HEIGHT = 35;
/** Leaves room for the name of the shape. */
const BASES_WIDTH = Math.min(200, LayoutConstants.WIDTH - 160);

/** The value of a portfolio, which follows the finger, beside its profit or loss. */
export const PortfolioHeaderChart = ({ chart, chartPath, press, base, changeProtfoType }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const touched = useTouchedPoint(press, chartPath.points);
  const [openedAt] = useState(Date.now);

  const { item: portfolio, shape } = chart;
  const shown = portfolio?.id ? portfolio : undefined;
  const time = getChartDateLabels(touched?.time ?? portfolio?.valuedAt ?? openedAt);
  const [date, clock] = language === 'fa' ? [time.faDate, time.faClock] : [time.enDate, time.enClock];
  return (
    <View style={styles.column}>
      <PortfoChartHeaderCard
        dynamicTitle={`${date} - ${clock.replaceAll(' ', '')}`}
        dynamicPoint={touched ? getPastValue(touched) : shown && getValue(shown)}
        staticTitle={value.portfo_pnl}
        staticPoint={shown && getProfit(shown)}
      />
      <View style={styles.controls}>
        {shape === 'line' && language === 'fa' && (
          <SegmentBtn
            buttons={base.buttons}
            width={BASES_WIDTH}
            height={CONTROLS_HEIGHT}
            noMargin
            currentIndex={base.position}
            onChange={base.choose}
            activeTintColor={color.COLOR_PRIMARY}
          />
        )}
        <View style={{ flex: 1 }} />
        <ShownButton
          label={shape === 'line' ? value.asset_value : value.asset_allocation}
          height={CONTROLS_HEIGHT}
          onPress={changeProtfoType}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, paddingHorizontal: 20, gap: 10 },
  controls: { flexDirection: 'row', alignItems: 'center', height: CONTROLS_HEIGHT },
});
