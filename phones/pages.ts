import { apiGetCategories } from '@/features/categories/api';
import { apiGetLoyaltyRewards } from '@/features/loyalty/api';
import { apiGetDefaultPortfolio } from '@/features/portfolio/api';
import type { Routes } from '@/ui/navigation/routes';

type OpensAlone = { [Name in keyof Routes]: undefined extends Routes[Name] ? Name : never }[keyof Routes];

/** What each page is given that does not open without. */
export const getParameters = async (): Promise<Omit<Routes, OpensAlone>> => {
  const [portfolio, [category], [reward]] = await Promise.all([
    apiGetDefaultPortfolio(),
    apiGetCategories({ page: 1 }),
    apiGetLoyaltyRewards({ page: 1, isLoggedIn: true }),
  ]);
  const item = portfolio?.assets[0];
  if (!category || !reward || !portfolio || !item) throw new Error('The back-end has no record for some page');
  return {
    WebView: { uri: 'https://site.example' },
    CoinDetail: { idOrSlug: 'bitcoin' },
    CoinPairsList: { base: 'bitcoin' },
    HomeMarketList: { kind: 'crypto' },
    MarketListFilters: { kind: 'crypto' },
    BlogDetail: { item: { id: 5400 } },
    TopicsList: { topicType: 'discussion' },
    News: { coinId: 1 },
    BreakingDetail: { parseUrl: '31000' },
    ChooseCoins: { addStatus: 'AddAlarm' },
    AddTransaction: { type: 'add', portfolio },
    Transactions: { item, portfolio },
    SelectList: { status: 4, callbackData: () => {} },
    IdeaDetail: { idOrSlug: 7001 },
    Comments: { type: 'ideas', entityOrTopicId: 7001 },
    PortfoPieSliders: { portfolio },
    Pincode: { pincodeType: 'SET' },
    PhoneEmail: { type: 'phone' },
    TredingView: { slug: 'bitcoin' },
    ExchangeDetail: { idOrSlug: 1 },
    GoldPlatformDetail: { idOrSlug: 1 },
    Campain: { item: { url: '/campaigns/spring-gold' } },
    WatchListCreateEdit: {},
    SingleUsersWatchList: { userWatchlist: { id: 300 } },
    StoryContent: { id: 1 },
    OTP: { val: '09120000001', type: 'phone' },
    RewardDetail: { reward },
    CategoriesDetail: { category },
    DominanceAllCoins: { listType: 1, title: 'x' },
    BestPriceBuyCoins: { slug: 'bitcoin' },
    PublicProfile: { username: 'sara_m' },
    TrendsDetail: { url: 'https://site.example/topic' },
  };
};
