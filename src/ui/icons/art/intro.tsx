import { sketch } from './sketch';

export const Intro1 = sketch;
export const Ideas = sketch;
export const Portfolios = sketch;
export const WatchLight = sketch;
export const WelcomeIntro = sketch;
export const Language = sketch;
