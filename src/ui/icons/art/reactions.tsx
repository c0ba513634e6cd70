import { sketch } from './sketch';

export const CryReact = sketch;
export const HateReact = sketch;
export const HeartReact = sketch;
export const LaughReact = sketch;
