import type { ComponentType } from 'react';

import { loadWhenOpened } from './loadWhenOpened';
import type { Routes, TabRoutes } from './routes';

type Page = {
  component: ComponentType;
  /** The page turns with the phone; all others stay upright. */
  turns: boolean;
};

/** What a feature's `screens.ts` brings: its pages and its tabs, by the names of their routes. */
export type Screens = Partial<Record<keyof Routes, Page>>;
export type Tabs = Partial<Record<keyof TabRoutes, ComponentType>>;

/** A page whose code is loaded when it is first opened. */
export const page = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
  { turns = false } = {},
): Page => ({ component: loadWhenOpened(load, name), turns });
