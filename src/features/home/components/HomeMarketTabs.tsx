import { useDeferredValue, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { getHomeMarketPreview, HOME_MARKET_PREVIEW_LENGTH, type HomeMarketAsset } from '@/features/coins';
import { Pager } from '@/platform/Pager';
import type { PagerHandle } from '@/platform/Pager.types';
import { LayoutConstants } from '@/ui/layout/constants';
import type { Navigation } from '@/ui/navigation/routes';
import type { SectionState } from '@/ui/states/useSection';

import { MarketPreview } from './MarketPreview';
import { MarketSegments } from './MarketSegments';

const kinds: MarketKind[] = ['crypto', 'gold', 'fiat'];

/** Of the column titles and the button, while the page has not been measured. */
const FRAME_HEIGHT = 102;

const estimateHeight = (kind: MarketKind, { items = [] }: SectionState<HomeMarketAsset>) => {
  const rows = getHomeMarketPreview(items, kind).length || HOME_MARKET_PREVIEW_LENGTH;
  return FRAME_HEIGHT + rows * LayoutConstants.COIN_ITEM_HEIGHT;
};

type Props = {
  kind: MarketKind;
  onSelect: (kind: MarketKind) => void;
  markets: Record<MarketKind, SectionState<HomeMarketAsset>>;
  navigation: Navigation;
};

/** The tops of the three markets, side by side. */
export const HomeMarketTabs = ({ kind, onSelect, markets, navigation }: Props) => {
  const { language } = useTranlator();
  const pager = useRef<PagerHandle>(null);
  const [heights, setHeights] = useState<Partial<Record<MarketKind, number>>>({});
  const pages = language === 'fa' ? kinds.toReversed() : kinds;
  // the pages beside the chosen one are drawn after the first frame
  const showsAll = useDeferredValue(true, false);

  const select = (next: MarketKind) => {
    pager.current?.setPage(pages.indexOf(next), false);
    onSelect(next);
  };

  return (
    <View style={styles.section}>
      <MarketSegments kinds={pages} selected={kind} onSelect={select} />
      <Pager
        key={language}
        ref={pager}
        initialPage={pages.indexOf(kind)}
        onPageSelected={(index) => onSelect(pages[index] ?? kind)}
        style={{ height: heights[kind] ?? estimateHeight(kind, markets[kind]) }}
      >
        {pages.map((page) => (
          <View key={page}>
            <View
              onLayout={({ nativeEvent }) => {
                const height = Math.ceil(nativeEvent.layout.height);
                if (height) setHeights((known) => (known[page] === height ? known : { ...known, [page]: height }));
              }}
            >
              {(showsAll || page === kind) && (
                <MarketPreview {...markets[page]} kind={page} isSelected={page === kind} navigation={navigation} />
              )}
            </View>
          </View>
        ))}
      </Pager>
    </View>
  );
};

const styles = StyleSheet.create({ section: { gap: 6 } });
