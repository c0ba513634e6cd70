import type { NavigationProp, NavigatorScreenParams } from '@react-navigation/native';

import type { CoinDetailModel, CoinModel } from '@/data/coins/coin';
import type { MarketKind } from '@/data/coins/marketKind';

type IdOrSlug = number | string;

/** The tabs of the tab host. Persian shows the first five, English the first three and the last two. */
export type TabRoutes = {
  Home: undefined;
  Portfolio: undefined;
  Search: undefined;
  Watcher: undefined;
  Hub: undefined;
  PriceAlarms: undefined;
  Calculator: undefined;
};

/** The asset picker for one asset: it goes back to the caller, or on to the page that `addStatus` names. */
type PickOne = {
  multiSelected?: false;
  /** Handed back as the first argument. */
  id?: number;
  callbackData?: (id: number | undefined, asset: CoinModel) => void;
} & (
  | { addStatus?: 'AddAlarm' | 'createIdea' }
  /** A transaction for this portfolio. */
  | { addStatus: 'addTrans'; portfoSelected: RouteRecord<'portfolio'> }
);

/** What a page must know of an asset to name it. */
export type NamedAsset = Pick<CoinModel, 'id' | 'name' | 'fa_name' | 'symbol' | 'logo'>;

/** The picker gives the whole record. */
export type ChosenAsset = NamedAsset | CoinModel;

/** The asset picker for a watchlist: the given one, else a new default list. */
type PickSeveral = {
  multiSelected: true;
  watchlistSelected?: RouteRecord<'watchlist'>;
};

/**
 * Every full-screen page with what it reads from its parameters. Records of features that `ui` cannot import are
 * named by their owner: it merges its types into `RouteRecords` from its own folder.
 */
export type Routes = {
  Splash: undefined;
  ChooseLanguage: undefined;
  Intro: undefined;
  Hub: undefined;
  BottomTabs: NavigatorScreenParams<{ TabsInner: NavigatorScreenParams<TabRoutes> }> | undefined;
  WebView: { uri: string; title?: string };
  Search: { tab?: number } | undefined;
  CoinDetail: { idOrSlug: IdOrSlug; marketKind?: MarketKind };
  HomeExchangesList: undefined;
  HomeGoldPlatformsList: undefined;
  CoinPairsList: { base: string; quote?: string; title?: string };
  HomeCategoriesList: undefined;
  HomeMarketList: { kind: MarketKind };
  MarketListFilters: { kind: MarketKind };
  BlogDetail: { item: RouteRecord<'article'> };
  CreateTopic: { coin?: CoinDetailModel; action?: string; needResetCoin?: boolean } | undefined;
  Calculator: { initScreen?: 'Roi' | 'Converter'; showHeader?: boolean } | undefined;
  News: { coinId: number; coinInfo?: { name: string; faname: string } };
  BreakingDetail: { item?: RouteRecord<'breakingNews'>; parseUrl?: string };
  ChooseCoins: { hideFiat?: boolean; coins?: CoinModel[] } & (PickOne | PickSeveral);
  AddTransaction: { portfolio: RouteRecord<'portfolio'> } & (
    | { type: 'add'; coinItem?: ChosenAsset; editObject?: undefined }
    | { type: 'edit'; coinItem: NamedAsset; editObject: RouteRecord<'transaction'> }
  );
  Transactions: { item: RouteRecord<'portfolioAsset'>; portfolio: RouteRecord<'portfolio'> };
  EditProfile: { image?: string } | undefined;
  DominanceDetail: undefined;
  Comments: { type: string; comment_count?: number; entityOrTopicId: IdOrSlug };
  PriceAlarms: { showHeader?: boolean } | undefined;
  AddAlarms:
    | { type?: string; item?: RouteRecord<'alarm'>; coinItem?: Partial<CoinModel>; goBack?: boolean }
    | undefined;
  PortfoPieSliders: { portfolio: RouteRecord<'portfolio'> };
  Lock: undefined;
  Pincode: { pincodeType: string; onGoBack?: () => void };
  Tools: undefined;
  About: undefined;
  Terms: undefined;
  TredingView: { slug: string };
  Develop: undefined;
  ExchangeDetail: { idOrSlug: IdOrSlug };
  GoldPlatformDetail: { idOrSlug: IdOrSlug };
  PublicWatchList: undefined;
  MyWatchList: undefined;
  WatchListCreateEdit: {
    /** The list to change; without it a new one is made. */
    editWatchlist?: RouteRecord<'watchlist'>;
    /** Takes the id of the list that is there now; none after a deletion. */
    callbackWatchlist?: (change: 'create' | 'edit' | 'delete', watchlistId?: IdOrSlug) => void;
  };
  SingleUsersWatchList: { userWatchlist: { id: IdOrSlug } };
  StoryContent: { id: IdOrSlug };
  Notification: undefined;
  NotificationSettings: undefined;
  Login: { intro?: boolean } | undefined;
  OTP: { val: string; type: string; intro?: boolean; sentAt?: number };
  CustomerLoyalty: undefined;
  RewardDetail: { reward: RouteRecord<'reward'> };
  CategoriesDetail: { category: RouteRecord<'category'> };
  DominanceAllCoins: { listType: number; title: string };
  BestPriceBuyCoins: { slug: string };
  PublicProfile: { username: string };
  TrendsDetail: { url: string; title?: string };
  Leaderboard: undefined;

  // no page leads here; a topic of the hub opens as a web page, in TrendsDetail
  TopicsList: { topicType: string };
  SelectList: {
    status: number;
    /** Takes the kind of the list and the chosen entry. */
    callbackData: (status: number, entry: Record<string, unknown>) => void;
    searchable?: boolean;
    headerTitle?: string;
    exchangeName?: string;
    selectedValue?: string;
  };
  ChangePassword: undefined;
  IdeaDetail: { idOrSlug: IdOrSlug };
  PhoneEmail: { type: string; edit?: boolean };
  Resource: undefined;
  Invite: undefined;
  Campain: { item: RouteRecord<'banner'> };
  Chat: undefined;
};

/** Features declare the records that their routes carry: `declare module '@/ui/navigation/routes' { interface RouteRecords { alarm: Alarm } }`. */
// oxlint-disable-next-line typescript/no-empty-interface, typescript/no-empty-object-type
export interface RouteRecords {}

type RouteRecord<Name extends string> = Name extends keyof RouteRecords ? RouteRecords[Name] : unknown;

export type Navigation = NavigationProp<Routes>;

declare global {
  namespace ReactNavigation {
    // the navigation library reads this interface for every useNavigation()
    interface RootParamList extends Routes {}
  }
}
