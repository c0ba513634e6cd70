import { sketch } from './sketch';

export const ShortcutWatchlist = sketch;
export const ShortcutAlerts = sketch;
export const ShortcutRoi = sketch;
export const ShortcutConverter = sketch;
export const ShortcutMarketOverview = sketch;
