import { StackActions } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import type { CoinDetailModel } from '@/data/coins/coin';
import { getMarketKind, type MarketKind } from '@/data/coins/marketKind';
import { ChartDetail } from '@/features/charts';
import { isTomanFirst } from '@/features/coins';
import { Description } from '@/ui/html/Description';
import type { Navigation } from '@/ui/navigation/routes';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { SectionBoundary } from '@/ui/states/SectionBoundary';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import { CoinCompactConverter } from '../converter/components/CoinCompactConverter';
import { CoinActions } from '../overview/components/CoinActions';
import { CoinNewsPreview } from '../overview/components/CoinNewsPreview';
import { CoinSentimentVote } from '../overview/components/CoinSentimentVote';
import { CoinUserStatistics } from '../overview/components/CoinUserStatistics';
import { CoinWarnings } from '../overview/components/CoinWarnings';
import { MarketStatistics } from '../overview/components/MarketStatistics';
import { ChartSkeleton, ConverterSkeleton } from '../overview/components/OverviewSkeletons';
import { PriceChanges } from '../overview/components/PriceChanges';
import { Section } from '../overview/components/Section';
import { useLoadingSteps } from '../overview/useLoadingSteps';
import { useRenewSections } from '../overview/useRenewSections';
import { CoinPairsPreview } from '../pairs/components/CoinPairsPreview';
import { getCoinPairsQuote } from '../pairs/queries';
import { useCoinWarningsQuery } from '../queries';

const CHART_HEIGHT = 320;

type Props = {
  navigation: Navigation;
  /** `id` 0 while it loads. */
  coinObject: CoinDetailModel;
  /** Of the list from which the coin was opened; else its record tells. */
  marketKind?: MarketKind;
  refreshCoinDetail: () => Promise<unknown>;
};

/** The overview of a coin, a gold asset or a currency. */
export const DetailScreen = ({ navigation, coinObject: coin, refreshCoinDetail, ...props }: Props) => {
  const { width } = useWindowDimensions();
  const { value, language } = useTranlator();
  const { data: warnings, refetch: refetchWarnings } = useCoinWarningsQuery({ slug: coin.slug });
  const step = useLoadingSteps(Boolean(coin.id), 3);
  const renewSections = useRenewSections(coin);
  const pull = usePullRefresh(() => {
    if (coin.slug) void refetchWarnings();
    renewSections();
    return refreshCoinDetail();
  });
  const marketKind = props.marketKind ?? getMarketKind(coin);
  const isCrypto = marketKind === 'crypto';
  const isInToman = isTomanFirst(coin, marketKind);
  const name = getLocalizedLabel(coin, language) || coin.symbol;

  const openCoinAbove = (idOrSlug: number) => navigation.dispatch(StackActions.push('CoinDetail', { idOrSlug }));

  return (
    <KeyboardAwareScrollView
      bottomOffset={20}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      refreshControl={<PullRefreshControl {...pull} />}
      contentContainerStyle={styles.content}
    >
      {coin.id ? (
        <SectionBoundary>
          <ChartDetail coin={coin} colors={coin.color} height={CHART_HEIGHT} width={width} marketKind={marketKind} />
        </SectionBoundary>
      ) : (
        <ChartSkeleton height={CHART_HEIGHT} />
      )}
      <CoinActions slug={coin.slug} navigation={navigation} />
      {warnings?.length ? (
        <SectionBoundary>
          <CoinWarnings warnings={warnings} onOpenCoin={openCoinAbove} />
        </SectionBoundary>
      ) : null}
      <View style={styles.converter}>
        <SectionBoundary>{coin.id ? <CoinCompactConverter coin={coin} /> : <ConverterSkeleton />}</SectionBoundary>
      </View>
      {isCrypto && (
        <SectionBoundary>
          <CoinPairsPreview
            slug={coin.slug}
            quote={getCoinPairsQuote(coin.tags)}
            name={name}
            enabled={step > 0}
            navigation={navigation}
          />
        </SectionBoundary>
      )}
      <Section title={isInToman ? value.changes_in_toman : value.changes_in_usd}>
        <PriceChanges coin={coin} currency={isInToman ? 'irt' : 'usd'} />
      </Section>
      {isCrypto && (
        <Section title={value.statistics}>
          <MarketStatistics coin={coin} />
        </Section>
      )}
      <Section title={value.statistics_user}>
        <CoinUserStatistics id={coin.id} enabled={step > 0} />
      </Section>
      <Section title={value.sentiment}>
        <CoinSentimentVote id={coin.id} name={name} enabled={step > 1} />
      </Section>
      {language === 'fa' && <CoinNewsPreview coin={coin} enabled={step > 2} navigation={navigation} />}
      {coin.description ? (
        <Section title={`${value.about_detail} ${name}`}>
          <Description html={coin.description} inset={40} />
        </Section>
      ) : null}
    </KeyboardAwareScrollView>
  );
};

const styles = StyleSheet.create({
  content: { gap: 28, paddingTop: 4, paddingBottom: 40 },
  converter: { paddingHorizontal: 20 },
});
