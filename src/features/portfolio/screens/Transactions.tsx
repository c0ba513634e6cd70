/*
 * Shows one asset of a portfolio: its summary on top, its transactions below, and ways to add,
 * edit and delete them. The route parameters name the asset and serve as first figures; two
 * queries with the same key then supply the summary and the rows. Both are fetched again together
 * on focus, on a pull and from the retry line. Deleting goes through a sheet held in state, and
 * once nothing is left of the asset a flag makes the screen go back.
 */
import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import type { RefetchOptions } from '@tanstack/react-query';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useIsSignedIn } from '@/data/session/owner';
import { AuthButton } from '@/ui/controls/AuthButton';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Icons } from '@/ui/icons/Icons';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { LongList } from '@/ui/layout/LongList';
import { Loading } from '@/ui/loading/Loading';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { Empty } from '@/ui/states/Empty';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { RetryLine } from '@/ui/states/RetryLine';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { Text } from '@/ui/text/Text';
import { useRequestFailureToast } from '@/ui/toast/useRequestFailureToast';

import { AssetSummary } from '../components/AssetSummary';
import { DeletionSheet } from '../components/DeletionSheet';
import { PortfolioPage } from '../components/PortfolioPage';
import { SignedOutPage } from '../components/SignedOutPage';
import { TransItems } from '../components/TransItems';
import { getPortfolioCoinSimple, type TransactionModel } from '../models';
import { usePortfolioAssetSummaryQuery, usePortfolioTransactionsQuery } from '../queries';
import { getPortfolioTexts } from '../texts';
import { useNewestPortfolio } from '../useNewestPortfolio';

/**
 * An estimate for the list's layout before rows are measured; it does not fix their height.
 */
const CARD_HEIGHT = 230;

/** Waits for a request that is under way in place of starting anew. */
const JOIN: RefetchOptions = { cancelRefetch: false };

/**
 * The state has three cases: undefined shows no sheet, an empty object asks about the whole asset,
 * and an id asks about one transaction.
 */
type Deletion = {
  /** Absent to delete the asset with all its transactions. */
  transactionId?: string;
};

/** What the user has bought and sold of one asset. */
export const Transactions = () => {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<Routes, 'Transactions'>>();
  const { value, language } = useTranlator();
  const { color } = useTheme();
  const direction = useDirection();
  const window = useWindowDimensions();
  const isSignedIn = useIsSignedIn();
  // The route keeps the portfolio it was opened with, so the newest one is looked up for the
  // behind notice and for the screens opened from here.
  const portfolio = useNewestPortfolio(params.portfolio);
  const [deletion, setDeletion] = useState<Deletion>();
  // Set once and not reset, since the screen is left afterwards.
  const [isEmptied, setEmptied] = useState(false);

  // Shared by both queries and spread into the deletion sheet, so all three speak of the same
  // asset.
  const key = { portfolioId: portfolio.id, assetId: params.item.asset_id };
  const summary = usePortfolioAssetSummaryQuery(key);
  const transactions = usePortfolioTransactionsQuery(key);
  // Until the summary has arrived, the rows are drawn with the item from the route.
  const item = summary.data ?? params.item;
  const rows = transactions.data ?? [];
  useRequestFailureToast(summary);
  useRequestFailureToast(transactions);

  // The refetch functions keep their identity between renders, while the query results do not.
  // Depending on the results would give refresh a new identity with each change, and the focus
  // effect below would then fetch again after every answer.
  const { refetch: refetchSummary } = summary;
  const { refetch: refetchTransactions } = transactions;
  const refresh = useCallback(
    (options?: RefetchOptions) => Promise.all([refetchSummary(options), refetchTransactions(options)]),
    [refetchSummary, refetchTransactions],
  );
  const pull = usePullRefresh(() => refresh(JOIN));
  // Runs on each return to the screen, for instance from the form that edits a transaction, and
  // also when the session changes while the screen is in front.
  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) void refresh(JOIN);
    }, [isSignedIn, refresh]),
  );

  // Taken from the route and not from the summary, so the name, the logo and the edit form have
  // their asset even when the summary fails.
  const asset = getPortfolioCoinSimple(params.item);
  const assetName = getLocalizedLabel(asset, language);
  const edit = (editObject: TransactionModel) =>
    navigation.navigate('AddTransaction', { type: 'edit', portfolio, editObject, coinItem: asset });
  const askToDelete = ({ id }: TransactionModel) => setDeletion({ transactionId: id });

  // Works whether or not the rows have been fetched again since the deletion. With rows a and b,
  // deleting a stays, as b differs; with a alone it leaves; and with no rows left it leaves too,
  // because every holds for an empty list. Without an id the whole asset is gone.
  const leaveWhenEmptied = () => {
    const deletedId = deletion?.transactionId;
    if (!deletedId || rows.every(({ id }) => id === deletedId)) setEmptied(true);
  };
  useLeaveWhenDone(isEmptied, navigation.goBack);

  // Has to stay below the hooks: signing out while the screen is open would otherwise change how
  // many of them run, which React does not allow.
  if (!isSignedIn) return <SignedOutPage title={value.transaction} />;

  // Where a failure shows depends on the rows. With rows, they stay and a retry button follows
  // them; without, the empty state takes their place and gets the summary's error as well, so an
  // asset that no longer exists can be told from a failed request. The spinner is for the first
  // load only. The sheet is mounted just while a deletion is being asked about.
  return (
    <PortfolioPage>
      <HeaderBack navigation={navigation} title={value.transaction} onPressDeleteAll={() => setDeletion({})} />
      <LongList
        data={rows}
        keyExtractor={({ id }) => id}
        renderItem={({ item: trans }) => (
          <TransItems trans={trans} item={item} onPressEdit={edit} onPressDelete={askToDelete} />
        )}
        estimatedItemSize={CARD_HEIGHT}
        drawDistance={window.height}
        refreshControl={<PullRefreshControl {...pull} />}
        contentContainerStyle={{ paddingBottom: 20 }}
        ListHeaderComponent={
          <View style={styles.head}>
            <Pressable
              accessibilityRole="button"
              onPress={() => navigation.navigate('CoinDetail', { idOrSlug: asset.id })}
              style={({ pressed }) => [styles.asset, direction.row, { opacity: pressed ? 0.6 : 1 }]}
            >
              <CoinLogo size={24} logo={asset.logo} />
              <Text weight="medium" numberOfLines={1} style={{ color: color.COLOR_TEXT_400, flexShrink: 1 }}>
                {assetName}
              </Text>
            </Pressable>
            <AssetSummary {...summary} />
            {(transactions.isError || transactions.isFetching) && portfolio.isBehind && (
              <RetryLine
                message={getPortfolioTexts(language).behind}
                disabled={transactions.isFetching}
                onPress={() => void refresh(JOIN)}
              />
            )}
          </View>
        }
        ListEmptyComponent={
          transactions.isLoading ? (
            <Loading />
          ) : (
            <Empty
              showIcon
              failure={summary.error}
              description={transactions.isError ? value.server_error : undefined}
              tryAgain={() => void transactions.refetch()}
            />
          )
        }
        ListFooterComponent={
          transactions.isError && rows.length ? (
            <Empty onlyShowBtn tryAgain={() => void transactions.refetch()} />
          ) : undefined
        }
      />
      <AuthButton
        title={value.add_trans}
        icon={Icons.Add}
        onPress={() => navigation.navigate('ChooseCoins', { id: 5, addStatus: 'addTrans', portfoSelected: portfolio })}
        style={styles.add}
      />
      {deletion && (
        <DeletionSheet
          {...key}
          {...deletion}
          assetName={assetName}
          onDeleted={leaveWhenEmptied}
          onClosed={() => setDeletion(undefined)}
        />
      )}
    </PortfolioPage>
  );
};

const styles = StyleSheet.create({
  head: { paddingHorizontal: 20, marginBottom: 16 },
  asset: { height: 50, alignItems: 'center', gap: 8 },
  add: { width: 'auto', height: 45, marginHorizontal: 20, marginVertical: 10 },
});
