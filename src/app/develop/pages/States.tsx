/*
 * Draws a scrolling gallery of the app's loading, placeholder, picture, slider, percentage,
 * failure, empty, tab and web page components, each group under its own title. The samples come
 * from constants built once when the module loads: inline drawings, an inline animation and an
 * address that is meant to fail. The page holds two pieces of state for the failure sample, and
 * the buttons in the group of empty states switch that failure on again. Pull to refresh and retry
 * both run on a timer instead of a request. The tabs and the web page each bring a navigation
 * container of their own.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { config } from '@/core/config';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { CoinsImagesHorizontal } from '@/features/watchlist/components/CoinsImagesHorizontal';
import { LineChart } from '@/ui/figures/PercentBar';
import { CustomWebView } from '@/ui/html/WebPageScreen';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { DetailCardSkeleton } from '@/ui/loading/DetailCardSkeleton';
import { Indicator } from '@/ui/loading/Indicator';
import { Loading } from '@/ui/loading/Loading';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { LottieImage } from '@/ui/loading/LottieImage';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';
import { TopTabs } from '@/ui/navigation/TopTabs';
import { BlogBannerSkeleton } from '@/ui/slider/BlogBannerSkeleton';
import { Slider } from '@/ui/slider/Slider';
import { Empty } from '@/ui/states/Empty';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { SectionFailure } from '@/ui/states/SectionFailure';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { Text } from '@/ui/text/Text';

/**
 * Stands in for a request: the promise resolves with no value after the given milliseconds and has
 * no path that rejects, so the callers below need no error handling.
 */
const wait = (ms: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, ms);
  });

/**
 * Packs an SVG shape into a data address, so the picture needs no server. The encoding is
 * required: the fill begins with a hash sign, which unencoded would start the fragment of the
 * address and cut the drawing off there. With it, #F89D30 travels as %23F89D30. Shapes are drawn
 * in a 64 by 64 view box, so their coordinates must stay within 0 to 64.
 */
const drawing = (fill: string, shape: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="64" height="64" fill="${fill}">${shape}</svg>`)}`;
/**
 * Centre 32 and radius 30 leave a margin of 2 on each side of the 64 unit box.
 */
const round = drawing('#F89D30', '<circle cx="32" cy="32" r="30"/>');
/**
 * The path starts at 8 and runs 48 each way, so it ends at 56 and keeps an equal margin of 8.
 */
const square = drawing('#1D80CF', '<path d="M8 8h48v48H8z"/>');
/**
 * The corners lie at 2 and 62 on both axes, which sets the shape apart from the circle and the
 * square when several pictures overlap in a row.
 */
const diamond = drawing('#8B5CF6', '<path d="M32 2 62 32 32 62 2 32z"/>');
/**
 * Well formed as an address but naming a picture that is not expected to exist, so that components
 * go through their loading and then their failure, unlike text that is no address at all.
 */
const missing = 'http://localhost:8090/no-such-picture.png';

/** A square that turns: the smallest animation that can be seen to play. */
const animation = `data:application/json,${encodeURIComponent(
  JSON.stringify({
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: 60,
    w: 40,
    h: 40,
    layers: [
      {
        ty: 4,
        ip: 0,
        op: 60,
        st: 0,
        ks: {
          p: { a: 0, k: [20, 20] },
          r: {
            a: 1,
            k: [
              { t: 0, s: [0], e: [360], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } },
              { t: 60, s: [360] },
            ],
          },
        },
        shapes: [
          {
            ty: 'gr',
            it: [
              { ty: 'rc', p: { a: 0, k: [0, 0] }, s: { a: 0, k: [24, 24] }, r: { a: 0, k: 4 } },
              { ty: 'fl', c: { a: 0, k: [0.1, 0.63, 0.54, 1] }, o: { a: 0, k: 100 } },
              { ty: 'tr' },
            ],
          },
        ],
      },
    ],
  }),
)}`;

/**
 * The least a slide needs to name a coin here: a numeric id and the symbol.
 */
const coin = (id: number, symbol: string) => ({ id, symbol });
/**
 * Three shapes of slide data. The first has a long right-to-left title, a picture and no coins;
 * the second has a thumbnail that fails to load in place of imageUrl, and one coin; the third has
 * a picture and five coins, where ids 1 to 5 become the symbols C1 to C5. The array lives outside
 * the component, so the slider gets the same reference on every render.
 */
const slides = [
  {
    title: 'بیت‌کوین پس از سه هفته دوباره به بالای میانگین دویست‌روزه خود برگشت؛ تحلیلگران چه می‌گویند؟',
    imageUrl: square,
  },
  { title: 'Ethereum', thumbnail: missing, coins: [coin(2, 'ETH')] },
  { title: 'Five coins to watch', imageUrl: diamond, coins: [1, 2, 3, 4, 5].map((id) => coin(id, `C${id}`)) },
];

/**
 * Section, Line, Tabs and WebPageExample are constants declared further down. That works because
 * this body first runs when the page renders, after the whole module has been evaluated; using
 * them at module level above their declarations would throw.
 */
export const Page = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  // Starts as true so that the failure shows at once. A finished retry sets it to false, which
  // reveals the skeleton inside SectionFailure, and either tryAgain button under "Empty" sets it
  // to true again.
  const [failed, setFailed] = useState(true);
  // Kept apart from failed because both are true during a retry: the failure stays on the page
  // while its button reports progress.
  const [retrying, setRetrying] = useState(false);
  // Pulling down waits 1.5 seconds and reloads nothing. The hook's whole result is spread into
  // PullRefreshControl, so the two must agree on their property names.
  const refresh = usePullRefresh(() => wait(1500));

  return (
    <ScrollView
      refreshControl={<PullRefreshControl {...refresh} />}
      contentContainerStyle={{ padding: 16, gap: 28, paddingBottom: 80 }}
    >
      <Section title="Loading">
        <Line>
          <LogoLoader size={20} />
          <LogoLoader />
          <LogoLoader size={92} color={color.COLOR_TEXT_300} />
          <Indicator />
          <LottieImage icon_url={animation} size={40} />
          <LottieImage icon_url={missing} size={40} />
          <View style={{ width: 80, height: 80 }}>
            <Loading />
          </View>
        </Line>
      </Section>

      <Section title="Skeletons">
        <Skeleton />
        <Skeleton width="60%" height={12} borderRadius={6} />
        <SkeletonGroup paused>
          <Skeleton width="40%" height={12} borderRadius={6} />
        </SkeletonGroup>
        <DetailCardSkeleton variant="rows" />
        <DetailCardSkeleton variant="chips" />
        <DetailCardSkeleton variant="rating" />
        <DetailCardSkeleton variant="text" />
      </Section>

      <Section title="Pictures">
        <Line>
          <CoinLogo size={40} logo={round} />
          <CoinLogo size={40} logo={{ s64: diamond }} />
          <CoinLogo size={40} coinColor="#E11D2E" />
          <CoinLogo size={40} logo="not an address" />
          <CoinLogo size={40} logo={missing} />
        </Line>
        <View style={{ height: 40, alignSelf: 'flex-start' }}>
          <CoinsImagesHorizontal size={28} images={[round, '', square, diamond, round]} />
        </View>
        <Line>
          <RemoteImage source={{ large: square }} style={{ width: 96, height: 64, borderRadius: 8 }} />
          <RemoteImage source={round} resizeMode="contain" style={{ width: 96, height: 64, borderRadius: 8 }} />
          <RemoteImage source={missing} style={{ width: 96, height: 64, borderRadius: 8 }} />
        </Line>
      </Section>

      <Section title="Slider">
        <View style={{ gap: 12, marginHorizontal: -16 }}>
          <Slider slides={slides} onPress={() => {}} />
          <BlogBannerSkeleton />
        </View>
      </Section>

      <Section title="Percentages">
        <LineChart currentValue={50} total={200} />
        <LineChart percent={73.4567} activeTintColor={color.COLOR_CHART_UP} />
        <LineChart percent={100} />
        <LineChart
          percent={62}
          hideText
          activeTintColor={color.COLOR_CHART_UP}
          backgroundTintColor={color.COLOR_CHART_DOWN}
        />
        <LineChart showSkeleton />
      </Section>

      <Section title="Failed section">
        <SectionFailure
          visible={failed}
          message={value.empty_title_coin_detail}
          retrying={retrying}
          onRetry={async () => {
            // Set before the wait, so the busy state can be seen for the full 1500 ms.
            setRetrying(true);
            // State setters called after this await still act on the mounted page, since they do
            // not depend on the render that created the handler.
            await wait(1500);
            // Cleared along with failed, so that a failure switched on again later starts with an
            // idle button and not with one that is still retrying.
            setRetrying(false);
            // The retry succeeds each time; to see the failure once more, press a button in the
            // "Empty" section.
            setFailed(false);
          }}
        >
          <DetailCardSkeleton variant="chips" />
        </SectionFailure>
      </Section>

      <Section title="Empty">
        <Empty showIcon tryAgain={() => setFailed(true)} />
        <Empty title={value.server_error} description={value.empty_title_coin_detail} />
        <Empty onlyShowBtn tryAgain={() => setFailed(true)} />
      </Section>

      <Section title="Tabs">
        <View style={{ height: 160, marginHorizontal: -16 }}>
          <Tabs />
        </View>
      </Section>

      <Section title="Web page">
        <View style={{ height: 240, marginHorizontal: -16 }}>
          <WebPageExample />
        </View>
      </Section>
    </ScrollView>
  );
};

/**
 * A NavigationContainer may not sit inside another one unless an independent tree separates them,
 * hence the wrapper. Moves between these tabs therefore stay in this sample and do not touch the
 * navigation of the app around it.
 */
const Tabs = () => {
  const { color } = useTheme();
  // Built inside the component because each render function closes over the theme colour; a change
  // of theme gives new functions with the new colour. The name doubles as key and title, so names
  // have to be unique, and initialPage must match one of them: "Details" is the last of the four,
  // which shows a start away from the first tab.
  const pages = ['News', 'Chat', 'Pairs', 'Details'].map((name) => ({
    name,
    title: name,
    render: () => <Text style={{ color: color.COLOR_TEXT_300, padding: 16 }}>{name}</Text>,
  }));
  return (
    <NavigationIndependentTree>
      <NavigationContainer>
        <TopTabs pages={pages} initialPage="Details" />
      </NavigationContainer>
    </NavigationIndependentTree>
  );
};

/**
 * Created once at module level. Creating it during render would give a new component type each
 * time, and React would unmount the web page and load it again.
 */
const Stack = createNativeStackNavigator();

/**
 * Mounts the page component as a real screen, since it takes its address and title from the
 * route's parameters and not from plain props. The stack has this one screen and hides its own
 * header, so no second title bar appears above the sample.
 */
const WebPageExample = () => (
  <NavigationIndependentTree>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen
          name="WebView"
          component={CustomWebView}
          initialParams={{ uri: config.siteHost, title: 'ابزارهای محاسبه سود و زیان و مقایسه قیمت' }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);

/**
 * Repeats the same heading and spacing for each group; the 12 between children applies to whatever
 * is passed in, so a group needs no margins of its own.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => {
  const { color } = useTheme();
  return (
    <View style={{ gap: 12 }}>
      <Text weight="bold" style={{ color: color.COLOR_TEXT_400 }}>
        {title}
      </Text>
      {children}
    </View>
  );
};

/**
 * Lays small samples side by side and wraps them, so a narrow screen moves the rest to a new row
 * and does not cut them off.
 */
const Line = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }}>{children}</View>
);
