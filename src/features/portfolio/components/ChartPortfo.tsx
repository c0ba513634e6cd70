import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import { ChartTypeListSheet, ChartTypes, ChartView, frames, Ranges } from '@/features/charts';
import { useRequestFailureToast } from '@/ui/toast/useRequestFailureToast';

import type { PortfoModel } from '../models';
import { usePortfolioChartQuery } from '../queries';
import { getPortfolioTexts } from '../texts';
import { CHART_BLOCK } from './chartBlock';
import { PortfoCircleChartView } from './PortfoCircleChartView';

type Shape = 'line' | 'circle';

/** What the portfolio was worth, or how its value is spread over its assets. */
export const ChartPortfo = ({
  portfolio,
  onAddTransaction,
}: {
  portfolio: PortfoModel;
  onAddTransaction: () => void;
}) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  const [shape, setShape] = useState<Shape>('line');
  const [rangeIndex, setRangeIndex] = useState(0);
  const [isChoosing, setIsChoosing] = useState(false);

  const range = frames[rangeIndex]!.range;
  const query = usePortfolioChartQuery({ portfolioId: portfolio.id, range });
  const { data, error, isFetching, refetch } = query;
  const retry = () => refetch({ cancelRefetch: false });
  useRefreshStaleQuery(isFocused, query);
  useRequestFailureToast(query);

  const hasHoldings = portfolio.value_usd !== 0;
  const hasHistory = hasHoldings && Boolean(data?.length);
  const isLoading = hasHoldings && isFetching && !hasHistory;
  const isLine = shape === 'line';
  return (
    <View>
      <ChartView
        chart={{
          type: ChartTypes.PortfolioType,
          shape,
          height: CHART_BLOCK.height - CHART_BLOCK.ranges,
          width,
          headerHeight: CHART_BLOCK.header,
          footerHeight: isLine ? CHART_BLOCK.footer : 0,
          item: portfolio,
          range,
          rangeIndex,
          charts: data && hasHistory ? [{ color: color.COLOR_PRIMARY, history: data }] : [],
        }}
        loading={isLoading}
        emptyChart={{
          show: !isLoading && !hasHistory,
          emptyText: hasHoldings ? value.empty_chart : getPortfolioTexts(language).emptyChart,
          tryAgain: hasHoldings && error ? () => void retry() : undefined,
        }}
        onPressAddTransaction={onAddTransaction}
        changeShapeChart={() => setIsChoosing(true)}
        renderAllocation={(height) => <PortfoCircleChartView portfolio={portfolio} height={height} />}
      />
      {isLine && (
        <View style={styles.ranges}>
          <Ranges
            height={CHART_BLOCK.ranges}
            width={width - 40}
            timeframes={frames}
            currentIndex={rangeIndex}
            changeIndex={setRangeIndex}
            activeTextColor={color.COLOR_TEXT_500}
          />
        </View>
      )}
      <ChartTypeListSheet
        choices={[
          { type: 'line', title: value.asset_value },
          { type: 'circle', title: value.asset_allocation },
        ]}
        type={shape}
        isVisible={isChoosing}
        onCancel={() => setIsChoosing(false)}
        onConfirm={setShape}
      />
    </View>
  );
};

const styles = StyleSheet.create({ ranges: { alignItems: 'center' } });
