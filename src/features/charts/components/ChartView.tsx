/*
 * Builds lines from a chart's histories and stacks a header, the plot and a footer. The chosen
 * currency decides which figures createGraphPaths turns into lines, and those lines go to the
 * header, the canvas and the footer alike. They also share one press object, so they follow the
 * same finger. ChartStatus lies over the plot while figures load, while the canvas gets ready and
 * when there is nothing to draw.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { updateChartSettings, useChartColorSetting } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { useFilterQuery } from '@/data/remoteConfig';
import { isTomanFirst } from '@/features/coins';
import { ownDrag } from '@/platform/ownDrag';

import { fear_greed_translations } from '../fearGreedBands';
import { DominanceHeaderFooterChart } from '../headers/DominanceHeaderFooterChart';
import { type ChartType, ChartTypes, getBasePriceButtons } from '../kinds';
import { describeMarks } from '../markText';
import type { BasePriceId, ChartDescriptor, EmptyChartState } from '../models';
import { createGraphPaths } from '../series/graphPath';
import { useChartPress } from '../series/useChartPress';
import { ChartCanvas } from './ChartCanvas';
import { ChartMarks } from './ChartMarks';
import { ChartStatus } from './ChartStatus';
import { ChartViewHeader } from './ChartViewHeader';

type Props = {
  chart: ChartDescriptor;
  emptyChart?: EmptyChartState;
  loading?: boolean;
  initBasePriceIndex?: BasePriceId;
  /** Opens the choice of what a coin's chart shows. */
  changeCategoryType?: () => void;
  /** Opens the choice between a portfolio's line and its allocation. */
  changeShapeChart?: () => void;
  /** Of an empty portfolio. */
  onPressAddTransaction?: () => void;
  /** Draws a portfolio's allocation in a plot of this height. */
  renderAllocation?: (height: number) => ReactNode;
};

const FILLED: EmptyChartState = { show: false };

const markedTypes: ChartType[] = [
  ChartTypes.CoinType,
  ChartTypes.PortfolioType,
  ChartTypes.DollarType,
  ChartTypes.MarketcapType,
];

const timedTypes: ChartType[] = [ChartTypes.DominanceType, ChartTypes.FearAndGreedType];

const getAreaOpacity = (type: ChartType) => {
  if (type === ChartTypes.FearAndGreedType) return 0;
  // many areas lie over each other
  return type === ChartTypes.DominanceType ? 0.12 : 0.4;
};

/** Every line chart of the app: a header for its kind, the lines under the finger, and what stands below them. */
export const ChartView = ({
  chart,
  emptyChart = FILLED,
  loading = false,
  initBasePriceIndex = 1,
  changeCategoryType,
  changeShapeChart,
  onPressAddTransaction,
  renderAllocation,
}: Props) => {
  const window = useWindowDimensions();
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const { defaultChartColor } = useChartColorSetting();
  const bands = useFilterQuery().data?.fear_greed_translations;
  const { press, gesture } = useChartPress();
  // the drawing library is loaded with the first chart
  const [isReady, setIsReady] = useState(false);

  const { type, charts, category, headerHeight = 0, footerHeight = 0 } = chart;
  const isEmpty = emptyChart.show;
  // A missing or zero size falls back to the window. The plot gets what header and footer leave:
  // 300 with a header of 60 and a footer of 20 gives 220.
  const width = chart.width || window.width;
  const height = (chart.height || window.height) - headerHeight - footerHeight;

  const buttons = getBasePriceButtons({
    chartType: type,
    language,
    color,
    isTomanFirst: chart.type === ChartTypes.CoinType && isTomanFirst(chart.item, chart.marketKind),
  });
  // a choice holds until the caller starts the chart in another currency
  const [chosen, setChosen] = useState({ instead: initBasePriceIndex, id: initBasePriceIndex });
  // A choice counts only under the initial currency it was made with. Choosing 2 while the caller
  // passes 1 gives 2; when the caller then passes 3, the base is 3 in that same render, with no
  // effect to reset the state. Passing 1 again brings the 2 back.
  const base = chosen.instead === initBasePriceIndex ? chosen.id : initBasePriceIndex;
  const chosenPosition = buttons.findIndex(({ id }) => id === base);
  // The argument is only a start value, so later positions have to be set in the effect. The
  // position is -1 when no button has the base.
  const position = useSharedValue(chosenPosition);
  useEffect(() => position.set(chosenPosition), [position, chosenPosition]);

  // Ignores a position without a button and the currency already shown. The choice is kept in
  // state for every kind of chart, but only a coin with an id also stores it in the settings.
  const choose = (pressed: number) => {
    const id = buttons[pressed]?.id;
    if (!id || id === base) return;
    setChosen({ instead: initBasePriceIndex, id });
    if (type === ChartTypes.CoinType && chart.item?.id) updateChartSettings(chart.item.id, { basePriceId: id });
  };

  // A category is drawn with base 1 whatever currency is chosen, while the buttons keep the
  // choice. An empty chart takes the base its state names, or else 1.
  const categoryBase = category ? 1 : base;
  const basePriceIndex = isEmpty ? (emptyChart.basePriceIndex ?? 1) : categoryBase;
  const lines = createGraphPaths({ charts, chartType: type, basePriceIndex, category, width, height });
  // Only a single line of the marked kinds has its highest and lowest point named. With several
  // lines or none, the spoken description goes without them too.
  const markedLine = lines.length === 1 && markedTypes.includes(type) ? lines[0] : undefined;
  const marks = markedLine ? describeMarks(markedLine, { texts: value, language, category }) : '';
  // An empty list from the remote config counts as none, and the bands kept in the code step in.
  const multiColors = bands?.length ? bands : fear_greed_translations;
  const isMood = type === ChartTypes.FearAndGreedType;
  // isLine says that lines are due, isDrawn that at least one of them has points. A line without
  // points falls between the two, which is the case that gets the empty text below.
  const isLine = !loading && !isEmpty && chart.shape === 'line' && lines.length > 0;
  const isDrawn = isLine && lines.some(({ points }) => points.length > 0);
  // Fading also switches off touches. An empty coin chart is left out, so its header and footer
  // keep receiving them.
  const faded = isEmpty && type !== ChartTypes.CoinType && styles.faded;

  // The canvas has to be mounted to call onReady, so the loader lies over it and does not replace
  // it. isReady is never reset: a later change of currency or figures brings no loader by itself.
  return (
    <View style={{ width: '100%' }}>
      <View style={[{ height: headerHeight }, faded]}>
        <ChartViewHeader
          chart={chart}
          chartsPath={lines}
          press={press}
          width={width}
          base={{ buttons, chosen: base, position, choose }}
          changeChartModal={type === ChartTypes.PortfolioType ? changeShapeChart : changeCategoryType}
          emptyChart={isEmpty}
          loading={loading}
          multiColors={multiColors}
        />
      </View>

      <View style={{ height }}>
        {isDrawn && (
          <GestureDetector gesture={gesture}>
            <View
              {...ownDrag}
              collapsable={false}
              accessible
              accessibilityRole="image"
              accessibilityLabel={`${value.chart}${marks && `, ${marks}`}`}
              style={{ width, height, alignSelf: 'center' }}
            >
              <ChartCanvas
                lines={lines}
                colors={charts.map((series) =>
                  standOut(
                    (charts.length === 1 && defaultChartColor) || series.color || color.COLOR_PRIMARY,
                    color.COLOR_SURFACE_100,
                    3,
                  ),
                )}
                width={width}
                height={height}
                press={press}
                areaOpacity={getAreaOpacity(type)}
                strokeWidth={isMood ? 2 : 1.5}
                multiColors={isMood ? multiColors : undefined}
                onReady={() => setIsReady(true)}
              />
              {isReady && markedLine && (
                <ChartMarks
                  line={markedLine}
                  width={width}
                  press={press}
                  basePriceIndex={basePriceIndex}
                  coinChartType={category}
                />
              )}
            </View>
          </GestureDetector>
        )}
        {!loading && !isEmpty && chart.shape === 'circle' && (
          <View style={{ height, paddingHorizontal: 20 }}>{renderAllocation?.(height)}</View>
        )}
        <ChartStatus
          type={type}
          shape={chart.shape}
          loading={loading || (isDrawn && !isReady)}
          // a history may lack the figures of the chosen currency
          emptyChart={isLine && !isDrawn ? { show: true, emptyText: value.empty_chart } : emptyChart}
          onPressAddTransaction={isEmpty ? onPressAddTransaction : undefined}
        />
      </View>

      <View style={[{ height: footerHeight }, faded]}>
        {timedTypes.includes(type) && (
          <DominanceHeaderFooterChart type="footer" chartsPath={lines} press={press} width={width} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ faded: { opacity: 0.5, pointerEvents: 'none' } });
