import { sketch } from './sketch';

export const Cup = sketch;
export const Crown = sketch;
