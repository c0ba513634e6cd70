import { sketch } from './sketch';

export const WelcomeAuth = sketch;
export const WelcomeOtp = sketch;
export const Signout = sketch;
export const DeleteAccount = sketch;
export const Update = sketch;
