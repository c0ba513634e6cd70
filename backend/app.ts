import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { accountRoutes, identity, profile } from './account.ts';
import { alarmRoutes } from './alarms.ts';
import { rememberCaller } from './callers.ts';
import { chartRoutes } from './charts.ts';
import { chatRoutes, ignoreRoutes } from './chat.ts';
import { coinRoutes } from './coin.ts';
import { commentRoutes } from './comments.ts';
import { configurationRoutes } from './configuration.ts';
import { exchangeRoutes } from './exchanges.ts';
import { goldPlatformRoutes } from './goldPlatforms.ts';
import { Api, type Env, inLanguage, notFound, Refusal, unauthorized } from './http.ts';
import { hubRoutes, uploadTopicPicture } from './hub.ts';
import { hubProfileRoutes } from './hubProfiles.ts';
import { loyaltyRoutes } from './loyalty.ts';
import { marketRoutes } from './market.ts';
import { marketOverviewRoutes } from './marketOverview.ts';
import { newsRoutes } from './news.ts';
import { notificationRoutes } from './notifications.ts';
import { pictures } from './pictures.ts';
import { portfolioRoutes } from './portfolio.ts';
import { promotionRoutes } from './promotions.ts';
import { search } from './search.ts';
import { storyRoutes } from './stories.ts';
import { orderedAnswers, testSwitches } from './testSwitches.ts';
import { userOfAccessToken } from './users.ts';
import { watchlistRoutes } from './watchlists.ts';
import { webPages } from './webPages.ts';

const HEADERS = [
  'Accept-Language',
  'Content-Type',
  'Authorization',
  'User-Agent',
  'device-name',
  'arcaptcha',
  'X-TYPESENSE-API-KEY',
];

// Inside each service and between them, a fixed path must come before one with a name in its place.
const dataServices = [
  configurationRoutes,
  accountRoutes,
  marketRoutes,
  marketOverviewRoutes,
  chartRoutes,
  coinRoutes,
  exchangeRoutes,
  goldPlatformRoutes,
  watchlistRoutes,
  alarmRoutes,
  portfolioRoutes,
  notificationRoutes,
  storyRoutes,
  promotionRoutes,
  newsRoutes,
  commentRoutes,
  hubRoutes,
  hubProfileRoutes,
  ignoreRoutes,
  loyaltyRoutes,
];

const unknownPath = () => {
  throw notFound();
};

export const app = new Hono<Env>();

/** Serves an API under its two addresses: for guests under `/pub`, for users at the base itself. */
const serveApi = (base: string, services: ((api: Api) => void)[]): void => {
  const api = new Api();
  for (const addRoutes of services) addRoutes(api);
  app.route(`${base}/pub`, api.pub);
  app.all(`${base}/pub/*`, unknownPath);
  app.use(`${base}/*`, async (c, next) => {
    // the home-screen widget has tokens of its own, for nothing else than this
    const isForWidget = c.req.method === 'GET' && c.req.path.endsWith('/v1/portfolio');
    const user = userOfAccessToken(c.req.header('authorization'), isForWidget ? ['app', 'widget'] : ['app']);
    if (!user) throw unauthorized();
    c.set('user', user);
    rememberCaller(c, user.id);
    await next();
  });
  app.route(base, api.signedIn);
};

app.use(cors({ origin: '*', allowMethods: ['GET', 'POST', 'PATCH', 'DELETE'], allowHeaders: HEADERS, maxAge: 600 }));
app.route('/stand-in', testSwitches);
app.use(orderedAnswers);

app.route('/account/v1', identity);
app.route('/profile/v1', profile);
app.route('/cr-yrne/img', pictures);
serveApi('/app/api/v1', dataServices);
serveApi('/app/api/v2', [(api) => api.forUsers('post', '/topics/upload', uploadTopicPicture)]);
serveApi('/chat/api/v1', [chatRoutes]);
app.route('/', webPages);
app.route('/', search);

app.notFound(unknownPath);
app.onError((error, c) => {
  if (error instanceof Refusal) {
    return c.json({ status: 'error', message: inLanguage(c, error.words) }, error.status);
  }
  console.error(error);
  return c.json({ status: 'error', message: inLanguage(c, ['خطایی در سرور رخ داد', 'The server failed']) }, 500);
});
