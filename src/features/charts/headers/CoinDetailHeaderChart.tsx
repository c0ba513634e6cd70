import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { TCoinDetailChartArray } from '@/data/coins/chartCategories';
import { ItemWebSocketManager } from '@/data/live/ItemWebSocketManager';
import { publishSocketPrice, useLivePrice } from '@/data/live/livePrices';
import { newImageURL } from '@/data/requests/addresses';
import { isStableCoin, isTomanFirst } from '@/features/coins';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { Skeleton } from '@/ui/loading/Skeleton';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import type { CoinChart } from '../models';
import { useTouchedPoint } from '../series/useChartPress';
import type { BaseChoice } from './BaseChoice';
import { ChartTime } from './ChartTime';
import { getCoinFigures, hasCurrentPrice, isGoldOrFiat } from './coinFigures';
import { CoinHeaderButtons } from './CoinHeaderButtons';
import { CoinPriceLines } from './CoinPriceLines';
import type { HeaderProps } from './HeaderProps';
import { ShownButton } from './ShownButton';

type Props = Omit<HeaderProps<CoinChart>, 'width'> & {
  base: BaseChoice;
  changeCoinDetailType?: () => void;
  /** The line is a placeholder. */
  emptyChart: boolean;
  loading: boolean;
};

const LOGO_SIZE = 46;
const CONTROLS_HEIGHT = 32;
/** What the name of the shown figure needs beside the currencies on a narrow phone, with the margins. */
const SHOWN_WIDTH = 168;

/** A coin's price, live while no finger is on the chart, with its change over the range. */
export const CoinDetailHeaderChart = ({ chart, chartPath, press, base, emptyChart, loading, ...props }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const isFocused = useIsFocused();

  const { item: coin, category, marketKind, range } = chart;
  const live = useLivePrice(coin?.id);
  const points = emptyChart ? [] : chartPath.points;
  const touched = useTouchedPoint(press, points);
  const last = points.at(-1);
  const point = touched ?? last;
  const [openedAt] = useState(Date.now);
  const latest = Math.max(openedAt, live?.updatedAt ?? 0, last?.time ?? 0);
  // without a current price the newest of the past ones is shown, and when it was paid
  const restingTime = hasCurrentPrice(coin, live) ? latest : (last?.time ?? openedAt);

  // the price and its change are those of the line; one in bitcoin has its own beside them
  const isInBitcoin = base.chosen === 3;
  const isInToman = isInBitcoin ? isTomanFirst(coin, marketKind) : base.chosen === 2;
  // a category's points hold no prices
  const prices = category ? {} : { last, touched };
  const chosen = TCoinDetailChartArray.find(({ type }) => type === (category ?? '')) ?? TCoinDetailChartArray[0];

  return (
    <View style={styles.column}>
      {coin?.id ? <ItemWebSocketManager id={coin.id} isFocused={isFocused} onPriceUpdate={publishSocketPrice} /> : null}
      <View style={styles.top}>
        {coin?.id ? (
          <CoinLogo
            size={LOGO_SIZE}
            logo={coin.logo || `${newImageURL}/${coin.id}/64x64.png`}
            coinColor={coin.color}
            placeholder={<Skeleton width={LOGO_SIZE} height={LOGO_SIZE} borderRadius={LOGO_SIZE / 2} />}
          />
        ) : (
          <Skeleton width={LOGO_SIZE} height={LOGO_SIZE} borderRadius={LOGO_SIZE / 2} />
        )}
        <ReadAsOne style={styles.prices}>
          {coin?.id ? (
            <CoinPriceLines
              figures={getCoinFigures({ coin, isInToman, range, live, ...prices })}
              isInToman={isInToman}
              rate={isGoldOrFiat(marketKind) ? 'dollar' : 'tether'}
              hasRate={!isStableCoin(coin.tags)}
              inBitcoin={!category && isInBitcoin ? point : undefined}
              isLive={!touched || Boolean(category)}
            />
          ) : (
            <>
              <Skeleton width={140} height={24} borderRadius={6} />
              <Skeleton width={190} height={12} borderRadius={6} style={{ marginTop: 10 }} />
            </>
          )}
        </ReadAsOne>
        {coin?.id ? <CoinHeaderButtons coin={coin} /> : null}
      </View>
      <ChartTime time={touched?.time ?? restingTime} bothDates />
      <View style={styles.controls}>
        {!category && (
          <SegmentBtn
            buttons={base.buttons}
            width={Math.min(base.buttons.length * 70, (chart.width ?? Infinity) - SHOWN_WIDTH)}
            height={CONTROLS_HEIGHT}
            noMargin
            currentIndex={base.position}
            onChange={base.choose}
            activeTintColor={color.COLOR_PRIMARY}
          />
        )}
        {Boolean(category) && !loading && (
          <Text weight="600" numberOfLines={1} style={{ color: color.COLOR_TEXT_500 }}>
            {point?.valueY}
          </Text>
        )}
        <View style={{ flex: 1 }} />
        {!isGoldOrFiat(marketKind) && (
          <ShownButton
            label={language === 'fa' ? chosen.title : chosen.title_en}
            height={CONTROLS_HEIGHT}
            onPress={props.changeCoinDetailType}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, paddingHorizontal: 20, paddingBottom: 20 },
  top: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  prices: { flex: 1, minWidth: 0 },
  controls: { flexDirection: 'row', alignItems: 'center', height: CONTROLS_HEIGHT, marginTop: 12, gap: 8 },
});
