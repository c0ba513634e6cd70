import type { DevelopPage } from './pages';

/** What the address in the browser asks for, so that people who build a page see it at once. */
export type Address = {
  /** `/?develop` shows the developer pages instead of the app. */
  showsDevelopPages?: boolean;
  /** `/?develop=icons` opens that one. */
  developPage?: DevelopPage;
  /** `/?open=CoinDetail&idOrSlug=bitcoin` opens a route above the tabs, and skips the first run. */
  openRoute: () => void;
};
