import { useDeferredValue } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import {
  CoinColumns,
  CoinItem,
  getCoinListItemKey,
  getHomeMarketPreview,
  HOME_MARKET_PREVIEW_LENGTH,
  type HomeMarketAsset,
  HomeMarketRowSkeleton,
  HomeMarketTableHeader,
} from '@/features/coins';
import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import { LayoutConstants } from '@/ui/layout/constants';
import { SkeletonGroup } from '@/ui/loading/Skeleton';
import type { Navigation } from '@/ui/navigation/routes';
import { SectionRows } from '@/ui/states/SectionRows';
import type { SectionState } from '@/ui/states/useSection';

/** What stands above the first row. */
const ABOVE = 312;

/** As many as the phone shows at the start, without one whose edge alone would look out above the tab bar. */
const getFirstRows = (windowHeight: number) => {
  const room = (windowHeight - ABOVE - LayoutConstants.tabbarHeight) / LayoutConstants.COIN_ITEM_HEIGHT;
  return Math.min(HOME_MARKET_PREVIEW_LENGTH, Math.max(1, Math.ceil(room - 0.25)));
};

/** For rows that are still to be drawn. */
const Room = ({ rows }: { rows: number }) => <View style={{ height: rows * LayoutConstants.COIN_ITEM_HEIGHT }} />;

type Props = SectionState<HomeMarketAsset> & { kind: MarketKind; isSelected: boolean; navigation: Navigation };

/** The first rows of a market, and the way to all of them. */
export const MarketPreview = ({ kind, isSelected, navigation, ...state }: Props) => {
  const { value } = useTranlator();
  const firstRows = getFirstRows(useWindowDimensions().height);
  const rows = getHomeMarketPreview(state.items ?? [], kind);
  // the rows below the screen follow after the first frame
  const drawsAll = useDeferredValue(true, false);
  const drawn = drawsAll ? rows : rows.slice(0, firstRows);
  // a failed list is looked at longer than one that loads
  const outlines = state.error ? HOME_MARKET_PREVIEW_LENGTH : firstRows;

  return (
    <>
      <SectionRows
        {...state}
        items={rows}
        errorMessage={value.home_market_list_error}
        header={<HomeMarketTableHeader kind={kind} />}
        placeholder={
          <SkeletonGroup paused={!isSelected || undefined}>
            {Array.from({ length: outlines }, (_, index) => (
              <HomeMarketRowSkeleton key={index} kind={kind} />
            ))}
            <Room rows={HOME_MARKET_PREVIEW_LENGTH - outlines} />
          </SkeletonGroup>
        }
      >
        <CoinColumns coins={rows} marketKind={kind}>
          {drawn.map((asset, index) => (
            <CoinItem
              key={getCoinListItemKey(asset, index)}
              coin={asset}
              index={index}
              marketKind={kind}
              navigation={navigation}
            />
          ))}
        </CoinColumns>
        <Room rows={rows.length - drawn.length} />
      </SectionRows>
      {drawsAll && (
        <View style={styles.all}>
          <ViewAllButton
            label={value[`home_view_all_${kind}`]}
            onPress={() => navigation.navigate('HomeMarketList', { kind })}
          />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({ all: { paddingHorizontal: 20, paddingVertical: 12 } });
