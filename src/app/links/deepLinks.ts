import { repairPortfolioWidgetAuth } from '@/data/session/tokens';
import { reloadPortfolioWidgets } from '@/data/widgetCredentials';
import { navigate } from '@/ui/navigation/navigation';

import { openCoin } from '../openCoin';
import { readLastSegment, readWidgetCoin } from './linkSegments';

// the tabs must be there before a page can open above them
const DELAY = 1500;
const NEWS_DELAY = 1000;

/** From one return to the app until it is left: only one link of the widget acts in it. */
let visit = { hasActed: false };

export const allowNextLink = () => {
  visit = { hasActed: false };
};

/** The latest link that is followed: one that still waits for its page gives way to it. */
let newest: object | undefined;

/** For what opens a page of its own from outside: a link that still waits would cover it. */
export const giveUpWaitingLink = () => {
  newest = undefined;
};

const openPortfolio = () => navigate('BottomTabs', { screen: 'TabsInner', params: { screen: 'Portfolio' } });
const openLogin = () => navigate('Login');

/** Lets a link take the place of all before it. The returned function opens its page, unless another has come since. */
const follow = () => {
  const link = {};
  newest = link;
  return (open: () => void, delay = DELAY) =>
    setTimeout(() => {
      if (newest === link) open();
    }, delay);
};

const openWidgetLink = (open: () => void) => {
  // the app can be left before the page opens: the next visit is free for a link of its own
  const current = visit;
  const openSoon = follow();
  openSoon(() => {
    current.hasActed = true;
    open();
  });
};

const repairWidget = async () => {
  visit.hasActed = true;
  const openSoon = follow();
  const result = await repairPortfolioWidgetAuth();
  openSoon(result === 'login-required' ? openLogin : openPortfolio);
};

/** Opens what a link asks for: the widget's own links, a news item or a coin. Others only open the app. */
export const handleDeepLink = async (link: string) => {
  const address = link.toLowerCase();
  if (!visit.hasActed) {
    if (address.startsWith('qevlora://portfolio/widget-auth')) return repairWidget();
    if (address.startsWith('qevlora://portfolio')) {
      void reloadPortfolioWidgets();
      openWidgetLink(openPortfolio);
      return undefined;
    }
    if (address.startsWith('qevlora://auth')) {
      openWidgetLink(openLogin);
      return undefined;
    }
  }

  const parseUrl = readLastSegment(link);
  if (parseUrl && link.includes('breaking')) {
    const openSoon = follow();
    openSoon(() => navigate('BreakingDetail', { parseUrl }), NEWS_DELAY);
    return undefined;
  }
  const idOrSlug = readWidgetCoin(link);
  if (idOrSlug && !visit.hasActed) openWidgetLink(() => openCoin(idOrSlug));
  return undefined;
};
