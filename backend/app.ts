import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { accountRoutes, identity, profile } from './account.ts';
import { alarmRoutes } from './alarms.ts';
import { chartRoutes } from './charts.ts';
import { coinRoutes } from './coin.ts';
import { configurationRoutes } from './configuration.ts';
import { exchangeRoutes } from './exchanges.ts';
import { goldPlatformRoutes } from './goldPlatforms.ts';
import { Api, type Env, Refusal, inLanguage, notFound, unauthorized } from './http.ts';
import { marketRoutes } from './market.ts';
import { marketOverviewRoutes } from './marketOverview.ts';
import { pictures } from './pictures.ts';
import { notificationRoutes } from './notifications.ts';
import { portfolioRoutes } from './portfolio.ts';
import { promotionRoutes } from './promotions.ts';
import { storyRoutes } from './stories.ts';
import { orderedAnswers, testSwitches } from './testSwitches.ts';
import { userOfAccessToken } from './users.ts';
import { watchlistRoutes } from './watchlists.ts';
import { webPages } from './webPages.ts';
import { rememberCaller } from './callers.ts';

const HEADERS = [
  'Accept-Language',
  'Content-Type',
  'Authorization',
  'User-Agent',
  'device-name',
  'arcaptcha',
  'X-TYPESENSE-API-KEY',
];

const api = new Api();
// The order matters: a fixed path must come before one with a name in its place.
const services = [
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
];
for (const addRoutes of services) addRoutes(api);

const unknownPath = () => {
  throw notFound();
};

export const app = new Hono<Env>();

app.use(cors({ origin: '*', allowMethods: ['GET', 'POST', 'PATCH', 'DELETE'], allowHeaders: HEADERS, maxAge: 600 }));
app.route('/stand-in', testSwitches);
app.use(orderedAnswers);

app.route('/account/v1', identity);
app.route('/profile/v1', profile);
app.route('/cr-yrne/img', pictures);
app.route('/app/api/v1/pub', api.pub);
app.all('/app/api/v1/pub/*', unknownPath);
app.use('/app/api/*', async (c, next) => {
  // the home-screen widget has tokens of its own, for nothing else than this
  const isForWidget = c.req.method === 'GET' && c.req.path === '/app/api/v1/portfolio';
  const user = userOfAccessToken(c.req.header('authorization'), isForWidget ? ['app', 'widget'] : ['app']);
  if (!user) throw unauthorized();
  c.set('user', user);
  rememberCaller(c, user.id);
  await next();
});
app.route('/app/api/v1', api.signedIn);

app.route('/', webPages);

app.notFound(unknownPath);
app.onError((error, c) => {
  if (error instanceof Refusal) return c.json({ status: 'error', message: inLanguage(c, error.words) }, error.status);
  console.error(error);
  return c.json({ status: 'error', message: inLanguage(c, ['خطایی در سرور رخ داد', 'The server failed']) }, 500);
});
