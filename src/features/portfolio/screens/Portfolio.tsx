/*
 * Chooses one page for the portfolio tab from three things: the session, the portfolio at hand,
 * and whether its request is running or has failed. Data comes from useShownPortfolio and goes
 * down as props, while refresh and chooseAsset go down beside it as callbacks. The one piece of
 * state kept here is the open sheet: the title, the cards, the header and the covers set it, and
 * PortfolioSheets receives it. Other screens are given the portfolio itself as a route parameter,
 * so the actions that need one do nothing until it is there.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useIsSignedIn } from '@/data/session/owner';
import { Icons } from '@/ui/icons/Icons';
import { FloatButton } from '@/ui/layout/FloatButton';
import { LongList } from '@/ui/layout/LongList';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import type { Navigation } from '@/ui/navigation/routes';
import { useSurfaceStatusBar } from '@/ui/navigation/useSurfaceStatusBar';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { RetryLine } from '@/ui/states/RetryLine';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import { CARD_GAP, CARD_HEIGHT } from '../components/cardFrame';
import { ChartPortfo } from '../components/ChartPortfo';
import { PortfoCoinItem } from '../components/PortfoCoinItem';
import { PortfoCover } from '../components/PortfoCover';
import { PortfolioGuard } from '../components/PortfolioGuard';
import { PortfolioHeader } from '../components/PortfolioHeader';
import { type OpenSheet, PortfolioSheets } from '../components/PortfolioSheets';
import { PortfolioSkeleton } from '../components/PortfolioSkeleton';
import { PortfolioTitle } from '../components/PortfolioTitle';
import { getPortfolioCoinSimple, type PortfoCoinModel, type PortfoModel } from '../models';
import { getPortfolioTexts } from '../texts';
import { usePortfolioLock } from '../usePortfolioLock';
import { useShownPortfolio } from '../useShownPortfolio';

type ListProps = {
  portfolio: PortfoModel;
  isFetching: boolean;
  /**
   * Handed to the pull gesture as a promise; the buttons discard the result with void.
   */
  refresh: () => Promise<unknown>;
  openSheet: (sheet: OpenSheet) => void;
  chooseAsset: () => void;
};

const AssetList = ({ portfolio, isFetching, refresh, openSheet, chooseAsset }: ListProps) => {
  const navigation = useNavigation<Navigation>();
  // The height serves twice: the list draws one screen ahead, and the cover of an empty portfolio
  // takes 60% of it, which on a screen 800 high is 480.
  const window = useWindowDimensions();
  const inset = useTabBarInset();
  const texts = getPortfolioTexts(useTranlator().language);
  const pull = usePullRefresh(refresh);

  // Both objects travel along because Transactions builds its query key from the portfolio's id
  // and the item's asset_id.
  const openTransactions = (item: PortfoCoinModel) => navigation.navigate('Transactions', { item, portfolio });
  const openAssetSheet = (asset: PortfoCoinModel) => openSheet({ name: 'asset', portfolio, asset });
  const renderItem = ({ item }: { item: PortfoCoinModel }) => (
    <View style={styles.card}>
      <PortfoCoinItem data={item} onPress={openTransactions} onPressShowModal={openAssetSheet} />
    </View>
  );

  // The title and the cover are the list's header, so a portfolio without assets can still be
  // pulled to refresh. When it is empty, isBehind decides what that means: a change has yet to
  // arrive, so the cover offers a retry, or there are no transactions, so it offers to add one.
  // The estimated size counts the gap as well as the card, as each row takes up both.
  return (
    <LongList
      data={portfolio.assets}
      keyExtractor={({ asset_id: id }) => String(id)}
      renderItem={renderItem}
      estimatedItemSize={CARD_HEIGHT + CARD_GAP}
      drawDistance={window.height}
      refreshControl={<PullRefreshControl {...pull} />}
      contentContainerStyle={{ paddingBottom: inset + 70 }}
      ListHeaderComponent={
        <View style={styles.head}>
          <PortfolioTitle name={portfolio.name} onPress={() => openSheet({ name: 'list' })} />
          {portfolio.isBehind && (
            <RetryLine message={texts.behind} disabled={isFetching} onPress={() => void refresh()} />
          )}
          {portfolio.assets.length ? (
            <ChartPortfo portfolio={portfolio} onAddTransaction={chooseAsset} />
          ) : (
            <View style={{ minHeight: 0.6 * window.height, justifyContent: 'center' }}>
              {portfolio.isBehind ? (
                <PortfoCover variant="error" fill={false} onPress={() => void refresh()} />
              ) : (
                <PortfoCover variant="noTransactions" fill={false} onPress={chooseAsset} />
              )}
            </View>
          )}
        </View>
      }
    />
  );
};

/** The second tab: what the user owns, and what has become of it. */
export const Portfolio = () => {
  const navigation = useNavigation<Navigation>();
  const isSignedIn = useIsSignedIn();
  const { color } = useTheme();
  const { value } = useTranlator();
  const { portfolio, entry, isFetching, hasFailed, refresh, choose } = useShownPortfolio();
  // Undefined while no sheet is open. The edit and asset sheets carry the portfolio as it was when
  // they were opened, not the one fetched since.
  const [sheet, setSheet] = useState<OpenSheet>();
  const isLocked = usePortfolioLock();
  useSurfaceStatusBar();

  // Shared by the chart, the empty cover and the float button, so that they all lead to the same
  // screen with the same parameters.
  const chooseAsset = () => {
    if (portfolio) navigation.navigate('ChooseCoins', { id: 5, addStatus: 'addTrans', portfoSelected: portfolio });
  };
  // Skips the choice of a coin, since the asset is known already; AddTransaction takes it in the
  // reduced form that getPortfolioCoinSimple makes.
  const addTransaction = (asset: PortfoCoinModel) => {
    if (!portfolio) return;
    navigation.navigate('AddTransaction', { type: 'add', portfolio, coinItem: getPortfolioCoinSimple(asset) });
  };

  // The order of the cases matters. Signed out comes first, whatever portfolio is at hand. A
  // portfolio at hand comes before the state of the request, so a refresh or a failed one leaves
  // the list in place of a skeleton or an error. The invitation to create one comes last, when
  // nothing is running and nothing has failed.
  const page = () => {
    if (!isSignedIn) return <PortfoCover variant="signedOut" onPress={() => navigation.navigate('Login')} />;
    if (portfolio) {
      const props = { portfolio, isFetching, refresh, openSheet: setSheet, chooseAsset };
      // The key mounts a new list for another portfolio, so its scroll position and pull state
      // start afresh. It is written apart from the spread because React does not pass a key on as
      // a prop.
      return <AssetList key={portfolio.id} {...props} />;
    }
    // While fetching without a known entry there is no title, and the skeleton is told so. After a
    // failure the general label stands in for the name, because the title is what opens the list
    // of portfolios.
    if (isFetching || hasFailed) {
      // the others stay within reach
      const name = entry?.name ?? (isFetching ? undefined : value.portfolios_list);
      return (
        <>
          {name !== undefined && <PortfolioTitle name={name} onPress={() => setSheet({ name: 'list' })} />}
          {isFetching ? (
            <PortfolioSkeleton hasName={name !== undefined} />
          ) : (
            <PortfoCover variant="error" onPress={() => void refresh()} />
          )}
        </>
      );
    }
    return <PortfoCover variant="noPortfolio" onPress={() => setSheet({ name: 'create' })} />;
  };

  // The settings button gets a handler only with a portfolio that is not locked. The current id
  // comes from the entry, which can be known before its portfolio has loaded. The float button
  // waits for the first asset, as the cover of an empty portfolio already offers the same action.
  return (
    <View style={[styles.screen, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <PortfolioHeader
        pending={isSignedIn && isFetching}
        pressSetting={portfolio && !isLocked ? () => setSheet({ name: 'edit', portfolio }) : undefined}
      />
      <PortfolioGuard>
        {page()}
        {portfolio && portfolio.assets.length > 0 && (
          <FloatButton
            accessibilityLabel={value.add_trans}
            onPress={chooseAsset}
            renderIcon={<Icons.Add width={20} height={20} stroke={color.COLOR_ON_PRIMARY} />}
          />
        )}
      </PortfolioGuard>
      <PortfolioSheets
        sheet={sheet}
        setSheet={setSheet}
        currentId={entry?.id}
        choose={choose}
        addTransaction={addTransaction}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { marginBottom: 24 },
  card: { paddingHorizontal: 20 },
});
