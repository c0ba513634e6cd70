import { StackActions } from '@react-navigation/native';

import type { Navigation } from '@/ui/navigation/routes';

import type { Shortcut } from './components/MarketOverview';

/** Where the shortcuts lead. Two of the pages are tabs in English, so that they have to be put on top. */
export const openShortcut = (navigation: Navigation, id: Shortcut) => {
  const open = {
    watchlist: () => navigation.navigate('MyWatchList'),
    alerts: () => navigation.dispatch(StackActions.push('PriceAlarms', { showHeader: true })),
    returns: () => navigation.dispatch(StackActions.push('Calculator', { showHeader: true, initScreen: 'Roi' })),
    converter: () =>
      navigation.dispatch(StackActions.push('Calculator', { showHeader: true, initScreen: 'Converter' })),
    market: () => navigation.navigate('DominanceDetail'),
  };
  open[id]();
};
