/*
 * Maps a key to a component for each page of the developer screen. A page's module is imported
 * when its component is first rendered, and the component suspends until then, so it needs a
 * Suspense boundary above it.
 */
import { type ComponentType, lazy } from 'react';

/**
 * React's lazy expects a module with a default export, while the pages export a component named
 * Page, so the loaded module is rewrapped here.
 */
const page = (load: () => Promise<{ Page: ComponentType }>) => lazy(async () => ({ default: (await load()).Page }));

/** The pages of the developer screen. In the browser `/?develop=icons` opens one directly. */
export const developPages = {
  amounts: page(() => import('@/app/develop/pages/Amounts')),
  chat: page(() => import('@/app/develop/pages/Chat')),
  coinRows: page(() => import('@/app/develop/pages/CoinRows')),
  charts: page(() => import('@/app/develop/pages/Charts')),
  html: page(() => import('@/app/develop/pages/Html')),
  icons: page(() => import('@/app/develop/pages/Icons')),
  inputs: page(() => import('@/app/develop/pages/Inputs')),
  mainTabs: page(() => import('@/app/develop/pages/MainTabs')),
  palette: page(() => import('@/app/develop/pages/Palette')),
  prices: page(() => import('@/app/develop/pages/Prices')),
  sheets: page(() => import('@/app/develop/pages/Sheets')),
  states: page(() => import('@/app/develop/pages/States')),
  watchlists: page(() => import('@/app/develop/pages/Watchlists')),
};

export type DevelopPage = keyof typeof developPages;
