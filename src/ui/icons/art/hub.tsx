import { sketch } from './sketch';

export const TrendTopLight = sketch;
export const TrendBottomLight = sketch;
export const TrendBottomDark = sketch;
export const TrendTopDark = sketch;
