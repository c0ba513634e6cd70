import { type ComponentType, lazy } from 'react';

const page = (load: () => Promise<{ Page: ComponentType }>) => lazy(async () => ({ default: (await load()).Page }));

/** The pages of the developer screen. In the browser `/?develop=icons` opens one directly. */
export const developPages = {
  amounts: page(() => import('./pages/Amounts')),
  coinRows: page(() => import('./pages/CoinRows')),
  charts: page(() => import('./pages/Charts')),
  html: page(() => import('./pages/Html')),
  icons: page(() => import('./pages/Icons')),
  inputs: page(() => import('./pages/Inputs')),
  mainTabs: page(() => import('./pages/MainTabs')),
  palette: page(() => import('./pages/Palette')),
  prices: page(() => import('./pages/Prices')),
  sheets: page(() => import('./pages/Sheets')),
  states: page(() => import('./pages/States')),
  watchlists: page(() => import('./pages/Watchlists')),
};

export type DevelopPage = keyof typeof developPages;
