/*
 * Shows charts fed in two ways. The coin charts request a market reply by slug and turn it into a
 * coin model, while the portfolio charts draw fixed histories built in memory. Both take the
 * window width and sit under a small title. The page wraps the scrolling list in a native stack
 * with a single screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { CoinDetailModel } from '@/data/coins/coin';
import type { MarketKind } from '@/data/coins/marketKind';
import { Get } from '@/data/requests/http';
import { readRecord } from '@/data/requests/readers';
import { ChartDetail, type ChartHistoryPoint, ChartView } from '@/features/charts';
import { ChartTypes } from '@/features/charts/kinds';
import { Text } from '@/ui/text/Text';

/**
 * The url and query are part of the key, so two charts of one address share a reply. The default
 * query is a new object on each render, but keys are compared by their content, so this starts no
 * new request.
 */
const useReply = (url: string, query = {}) =>
  useQuery({ queryKey: ['develop', url, query], queryFn: () => Get({ url, query, isPublic: true }).promise });

const Example = ({ title, children }: { title: string; children: ReactNode }) => {
  const { color } = useTheme();
  return (
    <View style={{ marginBottom: 32, gap: 8 }}>
      <Text size={12} style={{ color: color.COLOR_TEXT_200, paddingHorizontal: 20 }}>
        {title}
      </Text>
      {children}
    </View>
  );
};

/**
 * The reply is undefined until the request succeeds. The optional chaining lets the model be built
 * from nothing in that case, so the chart has a coin object from the first render on.
 */
const readCoin = (reply: { data: unknown } | undefined) => CoinDetailModel(readRecord(reply?.data));

const Coin = ({ slug, kind }: { slug: string; kind?: MarketKind }) => {
  const { width } = useWindowDimensions();
  const { data } = useReply(`/market/${slug}`);
  const coin = readCoin(data);
  return (
    <Example title={slug}>
      <ChartDetail coin={coin} colors={coin.color} height={320} width={width} marketKind={kind} />
    </Example>
  );
};

/**
 * The dollar figures agree with each other: 12840.52 less the 11000.32 spent leaves the gain of
 * 1840.20. Keep that when changing one of them.
 */
const portfolio = {
  id: 1,
  value_usd: '12840.52',
  value_irt: 1_514_000_000,
  pnl_usd: 1840.2,
  pnl_irt: 217_000_000,
  total_spent_usd: 11_000.32,
};

/**
 * A fixed day, 1 January 2025 in UTC (months count from 0), keeps the histories the same on every
 * run.
 */
const start = Date.UTC(2025, 0, 1);
const day = 86_400_000;
/**
 * Each point starts with a time in milliseconds. In 'line' the second number is a wave on a rising
 * slope: 11,000 at the first point and about 12,109 at the last, where 199 × 9 adds 1,791 and the
 * sine takes off about 682. The keys become the titles of the examples.
 */
const histories: Record<string, ChartHistoryPoint[]> = {
  line: Array.from({ length: 200 }, (_, at) => [start + at * day, 11_000 + 900 * Math.sin(at / 17) + at * 9, 118_000]),
  'one point': [[start, 12_840, 118_000]],
  flat: Array.from({ length: 50 }, (_, at) => [start + at * day, 12_840, 118_000]),
  empty: [],
};

/**
 * A name without a history, such as 'loading', falls back to an empty one. The empty text
 * therefore depends on loading too; otherwise it would show while the chart still waits.
 */
const Portfolio = ({ name, loading }: { name: string; loading?: boolean }) => {
  const { width } = useWindowDimensions();
  const history = histories[name] ?? [];
  return (
    <Example title={`PortfolioType, ${name}`}>
      <ChartView
        chart={{
          type: ChartTypes.PortfolioType,
          shape: 'line',
          height: 350,
          width,
          headerHeight: 135,
          footerHeight: 30,
          item: portfolio,
          charts: [{ color: '#0F766E', history }],
        }}
        loading={loading}
        emptyChart={{ show: !loading && history.length === 0, emptyText: 'هنوز تراکنشی ثبت نکرده‌اید' }}
        changeShapeChart={() => {}}
      />
    </Example>
  );
};

const Charts = () => (
  <ScrollView>
    <Coin slug="bitcoin" />
    <Coin slug="tether" />
    <Coin slug="no-chart" />
    {Object.keys(histories).map((name) => (
      <Portfolio key={name} name={name} />
    ))}
    <Portfolio name="loading" loading />
  </ScrollView>
);

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time and lose its state.
 */
const { Navigator, Screen } = createNativeStackNavigator();

/** The charts of coins and portfolios, with histories that are hard to draw; the market overview has the others. */
export const Page = () => {
  const { color } = useTheme();
  return (
    <Navigator screenOptions={{ headerShown: false, contentStyle: { backgroundColor: color.COLOR_SURFACE_100 } }}>
      <Screen name="Charts" component={Charts} />
    </Navigator>
  );
};
