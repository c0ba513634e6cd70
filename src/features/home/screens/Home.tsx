import { DrawerActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { useIsSignedIn } from '@/data/session/owner';
import { STICKY_BANNER_HEIGHT } from '@/features/promotion';
import { StoryHorizontal } from '@/features/stories';
import { MainTabHeader } from '@/features/tabHeader';
import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import type { Navigation } from '@/ui/navigation/routes';
import { useSurfaceStatusBar } from '@/ui/navigation/useSurfaceStatusBar';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { SectionBoundary } from '@/ui/states/SectionBoundary';

import { HomeMarketTabs } from '../components/HomeMarketTabs';
import type { LowerSectionsHandle } from '../components/LowerSections';
import { MarketOverview } from '../components/MarketOverview';
import { MarketSummary } from '../components/MarketSummary';
import { openShortcut } from '../openShortcut';
import { useHomeSections } from '../useHomeSections';
import { usePreviewPrices } from '../usePreviewPrices';
import { useReachedSections } from '../useReachedSections';

const TETHER_ID = 812;

/** Drawn after the first frame. */
const LowerSections = loadWhenOpened(() => import('../components/LowerSections'), 'LowerSections');

/** The first tab: the whole market in one scroll. */
export const Home = () => {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { color } = useTheme();
  const isSignedIn = useIsSignedIn();
  const [kind, setKind] = useState<MarketKind>('crypto');
  const [showsStories, setShowsStories] = useState(false);
  const reached = useReachedSections();
  const lower = useRef<LowerSectionsHandle>(null);
  const { storyGroups, summary, markets, pull } = useHomeSections({
    kind,
    isFocused,
    refetchLower: () => lower.current?.refetch(),
  });
  const prices = usePreviewPrices({ assets: markets[kind].items, isFocused, onScroll: reached.handleScroll });
  useSurfaceStatusBar();

  return (
    <View style={[styles.screen, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <MainTabHeader
        storyGroups={storyGroups}
        showStoryIcons={!showsStories}
        pressOpenStories={() => setShowsStories(true)}
        pressSlideMenu={() => navigation.dispatch(DrawerActions.openDrawer())}
        pressLoyalty={() => navigation.navigate(isSignedIn ? 'CustomerLoyalty' : 'Login')}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<PullRefreshControl {...pull} />}
        scrollEventThrottle={50}
        onScroll={prices.handleScroll}
        onScrollBeginDrag={prices.handleScrollBegin}
        onMomentumScrollBegin={prices.handleScrollBegin}
        onScrollEndDrag={prices.handleScrollEnd}
        onMomentumScrollEnd={prices.handleScrollEnd}
        contentContainerStyle={styles.page}
      >
        <View onLayout={reached.measure(0)}>
          {showsStories && storyGroups.length > 0 && (
            <Animated.View
              entering={FadeIn.duration(180)}
              style={[styles.stories, { borderColor: color.COLOR_BORDER_200 }]}
            >
              <SectionBoundary>
                <StoryHorizontal navigation={navigation} storyGroups={storyGroups} isLoading={false} />
              </SectionBoundary>
            </Animated.View>
          )}
          <SectionBoundary>
            <MarketSummary
              {...summary}
              onPress={() => navigation.navigate('DominanceDetail')}
              onPressTether={() => navigation.navigate('CoinDetail', { idOrSlug: TETHER_ID })}
            />
          </SectionBoundary>
          <SectionBoundary>
            <MarketOverview onSelect={(id) => openShortcut(navigation, id)} />
          </SectionBoundary>
          <SectionBoundary>
            <HomeMarketTabs kind={kind} onSelect={setKind} markets={markets} navigation={navigation} />
          </SectionBoundary>
        </View>
        <SectionBoundary>
          <LowerSections ref={lower} isFocused={isFocused} reached={reached} navigation={navigation} />
        </SectionBoundary>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { paddingBottom: 80 + STICKY_BANNER_HEIGHT },
  stories: { paddingVertical: 8, borderBottomWidth: 1 },
});
