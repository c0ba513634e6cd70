import { getLocales } from 'expo-localization';

/** Where people write "12,5" the phone's keypad for amounts has a comma beside its digits, and nothing else. */
export const hasCommaKeypad = getLocales()?.[0]?.decimalSeparator === ',';
