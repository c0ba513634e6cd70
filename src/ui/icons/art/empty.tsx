import { sketch } from './sketch';

export const EmptyCoins = sketch;
export const EmptyAlert = sketch;
export const EmptyList = sketch;
export const PortfolioEmpty = sketch;
export const WatchlistFirst = sketch;
export const WatchlistAdded = sketch;
export const CalLight = sketch;
