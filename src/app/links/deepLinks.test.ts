/*
 * Checks which navigation call, if any, follows from a link passed to handleDeepLink. Navigation
 * is mocked and timers are faked, so a test starts a link, moves the clock and then reads the
 * recorded calls.
 */
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { navigate } from '@/ui/navigation/navigation';

import { allowNextLink, handleDeepLink } from './deepLinks';

jest.mock('@/ui/navigation/navigation', () => ({ navigate: jest.fn() }));

/**
 * The expected arguments of one navigate call, with the portfolio nested inside the bottom tabs.
 */
const portfolio = ['BottomTabs', { screen: 'TabsInner', params: { screen: 'Portfolio' } }];

beforeEach(() => {
  // Must be in place before a link is handled, because navigation happens on a timer that the
  // tests advance themselves.
  jest.useFakeTimers();
  jest.mocked(navigate).mockClear();
  // The permission for a widget link outlives a test, so it is renewed here; otherwise a link used
  // by one test could block the next.
  allowNextLink();
});
afterEach(() => jest.useRealTimers());

/**
 * Returns the argument list of each call in order, so comparing it checks the number of calls too.
 */
const opened = () => jest.mocked(navigate).mock.calls;

it.each([
  ['qevlora://portfolio', portfolio],
  ['QEVLORA://Portfolio?from=widget', portfolio],
  ['QEVLORA://AUTH', ['Login']],
  ['https://site.example/breaking/gold-record/', ['BreakingDetail', { parseUrl: 'gold-record' }]],
  ['https://site.example/breaking/gold?utm_source=x/y#top', ['BreakingDetail', { parseUrl: 'gold' }]],
  ['https://site.example/breaking/%D8%B7%D9%84%D8%A7', ['BreakingDetail', { parseUrl: 'طلا' }]],
  ['https://site.example/breaking/100%', ['BreakingDetail', { parseUrl: '100%' }]],
  ['qevlora://openWidget/bitcoin', ['CoinDetail', { idOrSlug: 'bitcoin' }]],
  ['qevlora://coin/open_widget/usd-coin', ['CoinDetail', { idOrSlug: 'usd-coin' }]],
  ['https://site.example/openWidget/bitcoin/', undefined],
  ['qevlora://breaking', undefined],
  ['https://site.example/about/us', undefined],
  ['', undefined],
])('%s opens %j', async (link, target) => {
  await handleDeepLink(link);
  jest.runAllTimers();
  // An undefined target means the link must not navigate at all; otherwise exactly one call is
  // expected.
  expect(opened()).toEqual(target ? [target] : []);
});

it('lets one link of the widget act until the app has been left, but every news link', async () => {
  await handleDeepLink('qevlora://portfolio');
  jest.runAllTimers();
  await handleDeepLink('qevlora://auth');
  await handleDeepLink('https://site.example/breaking/gold');
  jest.runAllTimers();
  // The auth link is missing because the portfolio link had used up the permission, while the news
  // link got through.
  expect(opened().map(([name]) => name)).toEqual(['BottomTabs', 'BreakingDetail']);

  allowNextLink();
  await handleDeepLink('qevlora://auth');
  jest.runAllTimers();
  expect(opened().at(-1)).toEqual(['Login']);
});

const bitcoin = 'qevlora://openWidget/bitcoin';
const tether = 'qevlora://openWidget/tether';

it.each([
  ['in place of one that still waits', [bitcoin, 1000, tether], ['tether']],
  ['above one that opened behind the left app', [bitcoin, 'leave', 1500, tether], ['bitcoin', 'tether']],
  ['in place of a news item', ['https://site.example/breaking/gold', 900, tether], ['tether']],
  ['in place of a slow repair', ['qevlora://portfolio/widget-auth', 'leave', tether], ['tether']],
])('opens the newest link %s', async (_which, steps, coins) => {
  // Steps are played in order: a number advances the clock by that many milliseconds, "leave"
  // stands for the app being left, and other text is a link. Links are not awaited, so a newer one
  // can arrive while an older one is still at work.
  for (const step of steps) {
    if (typeof step === 'number') jest.advanceTimersByTime(step);
    else if (step === 'leave') allowNextLink();
    else void handleDeepLink(step);
  }
  // The asynchronous variant also lets pending promises settle between timers, which the unawaited
  // links need.
  await jest.runAllTimersAsync();
  // With 1000 ms between them only tether opens, as bitcoin was still waiting; after leaving and
  // 1500 ms both open, in order.
  expect(opened()).toEqual(coins.map((idOrSlug) => ['CoinDetail', { idOrSlug }]));
});

it('leads the widget to the sign-in when nobody is signed in', async () => {
  storage.remove(StorageKeys.ASYNC_ACCESS_TOKEN);
  // Started but not awaited, so the plain portfolio link arrives during the repair. Only the
  // sign-in may open in the end.
  const repaired = handleDeepLink('qevlora://portfolio/widget-auth');
  await handleDeepLink('qevlora://portfolio'); // arrives meanwhile
  await repaired;
  jest.runAllTimers();
  expect(opened()).toEqual([['Login']]);
});
