/*
 * Connects a coin's stored chart settings, its history query and the chart view. The range lives
 * in the settings: a press on a range writes it there, the next render derives a new index from
 * it, and the query follows. The category is local state, changed through the sheet. Query results
 * reach the view as one line, or as an empty list with a text and perhaps a retry.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { type ChartSettings, useChartSettings } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { TCoinDetailChartArray } from '@/data/coins/chartCategories';
import type { MarketKind } from '@/data/coins/marketKind';
import { getStatus } from '@/data/requests/errors';
import { isTomanFirst } from '@/features/coins';
import { useFailureToast } from '@/ui/toast/useFailureToast';

import { findFrameIndex, frames } from '../frames';
import { ChartTypes, getBasePriceButtons } from '../kinds';
import type { ChartCoin } from '../models';
import { useCoinDetailChartQuery } from '../queries';
import { ChartTypeListSheet } from './ChartTypeListSheet';
import { ChartView } from './ChartView';
import { Ranges } from './Ranges';

type Props = {
  coin: ChartCoin;
  /** Of the line. */
  colors: string;
  height: number;
  width: number;
  marketKind?: MarketKind;
};

/**
 * The chart gets what the ranges and the gap leave: of a height of 400, 30 and 10 go off and 360
 * remain. The header's height is passed on and not subtracted here.
 */
const HEADER_HEIGHT = 140;
const RANGES_HEIGHT = 30;
const GAP = 10;

/**
 * A stored base counts only if it is still among those on offer. With 3 stored and just 1 and 2
 * offered, a Toman-first coin starts with 2 and another with 1.
 */
const getInitialBase = (settings: ChartSettings | undefined, bases: { id: number }[], isInToman: boolean) => {
  const stored = bases.find(({ id }) => id === settings?.basePriceId);
  return stored?.id ?? (isInToman ? 2 : 1);
};

/**
 * Keyed by coin id where it is used, so another coin mounts a new block and the category and the
 * open sheet start afresh. It isn't mounted without an id, which it needs as the key of the
 * settings.
 */
const CoinChartBlock = ({ coin, colors, height, width, marketKind }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { settingCharts, updateChartSettings } = useChartSettings();
  // Empty means prices and becomes undefined for the query. Unlike the range it isn't written to
  // the settings.
  const [category, setCategory] = useState('');
  const [isChoosing, setIsChoosing] = useState(false);

  const settings = settingCharts[coin.id];
  const isInToman = isTomanFirst(coin, marketKind);
  const bases = getBasePriceButtons({ chartType: ChartTypes.CoinType, language, color, isTomanFirst: isInToman });
  // Must give a valid index even when no range is stored, because the next line takes the frame
  // without a check.
  const rangeIndex = findFrameIndex(settings?.range);
  const { range } = frames[rangeIndex]!;

  const { data, isFetching, isError, error, errorUpdatedAt, refetch } = useCoinDetailChartQuery({
    id: coin.id,
    range,
    type: category || undefined,
  });
  // Only status 500 passes on the time of the failure; for other errors failedAt stays 0. That
  // time changes with each failure, so a repeated one differs from the last.
  useFailureToast({
    failedAt: getStatus(error) === 500 ? errorUpdatedAt : 0,
    message: value.server_error,
    type: 'fail',
  });

  // Rows already there stay on show during a new fetch, so loading means fetching with nothing to
  // draw. The empty state waits until fetching ends, and it offers a retry after an error but not
  // after a successful reply without rows.
  const hasRows = Boolean(data?.length);
  const isLoading = isFetching && !hasRows;
  return (
    <>
      <ChartView
        chart={{
          type: ChartTypes.CoinType,
          shape: 'line',
          height: height - RANGES_HEIGHT - GAP,
          width,
          headerHeight: HEADER_HEIGHT,
          item: coin,
          category,
          range,
          rangeIndex,
          marketKind,
          charts: data && hasRows ? [{ color: colors, history: data }] : [],
        }}
        loading={isLoading}
        emptyChart={{
          show: !isLoading && !hasRows,
          emptyText: value.empty_chart,
          tryAgain: isError ? () => void refetch() : undefined,
        }}
        initBasePriceIndex={getInitialBase(settings, bases, isInToman)}
        changeCategoryType={() => setIsChoosing(true)}
      />
      <View style={{ marginTop: GAP, alignItems: 'center' }}>
        <Ranges
          height={RANGES_HEIGHT}
          width={width - 40}
          timeframes={frames}
          currentIndex={rangeIndex}
          changeIndex={(index) => updateChartSettings(coin.id, { range: frames[index]?.range })}
          activeTextColor={color.COLOR_TEXT_500}
        />
      </View>
      <ChartTypeListSheet
        choices={TCoinDetailChartArray.map(({ type, title, title_en: englishTitle }) => ({
          type,
          title: language === 'fa' ? title : englishTitle,
        }))}
        type={category}
        isVisible={isChoosing}
        onCancel={() => setIsChoosing(false)}
        onConfirm={setCategory}
      />
    </>
  );
};

/** A coin's chart with its prices and ranges. It opens as the user left it, and always with the prices. */
export const ChartDetail = (props: Props) => (
  <View style={{ height: props.height }}>
    {props.coin.id ? <CoinChartBlock key={props.coin.id} {...props} /> : null}
  </View>
);
