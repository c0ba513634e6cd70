import { config } from './config';

/** Every phone number is one of Iran. */
export const COUNTRY_CODE = '+98';
/** What the account service wants in place of a solved captcha: in the body, and as a header. */
export const DEFAULT_ARCAPTCHA_TOKEN = config.captchaToken;
export const ARCAPTCHA_TOKEN = config.captchaHeader;
