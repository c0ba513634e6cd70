import { repairPortfolioWidgetAuth } from '@/data/session/tokens';
import { reloadPortfolioWidgets } from '@/data/widgetCredentials';
import { navigate } from '@/ui/navigation/navigation';

import { openCoin } from '../openCoin';
import { readLastSegment, readWidgetCoin } from './linkSegments';

// the tabs must be there before a page can open above them
const DELAY = 1500;
const NEWS_DELAY = 1000;

/** Only one link of the widget acts until the app has been left. */
let hasActed = false;

export const allowNextLink = () => {
  hasActed = false;
};

const openPortfolio = () => navigate('BottomTabs', { screen: 'TabsInner', params: { screen: 'Portfolio' } });
const openLogin = () => navigate('Login');

const openLater = (open: () => void) =>
  setTimeout(() => {
    hasActed = true;
    open();
  }, DELAY);

const repairWidget = async () => {
  hasActed = true;
  const result = await repairPortfolioWidgetAuth();
  setTimeout(result === 'login-required' ? openLogin : openPortfolio, DELAY);
};

/** Opens what a link asks for: the widget's own links, a news item or a coin. Others only open the app. */
export const handleDeepLink = async (link: string) => {
  const address = link.toLowerCase();
  if (!hasActed) {
    if (address.startsWith('qevlora://portfolio/widget-auth')) return repairWidget();
    if (address.startsWith('qevlora://portfolio')) {
      void reloadPortfolioWidgets();
      openLater(openPortfolio);
      return undefined;
    }
    if (address.startsWith('qevlora://auth')) {
      openLater(openLogin);
      return undefined;
    }
  }

  const parseUrl = readLastSegment(link);
  if (parseUrl && link.includes('breaking')) {
    setTimeout(() => navigate('BreakingDetail', { parseUrl }), NEWS_DELAY);
    return undefined;
  }
  const idOrSlug = readWidgetCoin(link);
  if (idOrSlug && !hasActed) openLater(() => openCoin(idOrSlug));
  return undefined;
};
