import { sketch } from './sketch';

export const SendButton = sketch;
export const Share = sketch;
