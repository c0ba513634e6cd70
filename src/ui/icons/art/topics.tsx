import { sketch } from './sketch';

export const Market_view = sketch;
export const Basic = sketch;
export const Newbie = sketch;
export const Large = sketch;
export const Bigbang = sketch;
export const Testimonials = sketch;
