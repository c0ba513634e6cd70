/** The keypad for a number that may be negative or have decimals. */
export const SIGNED_KEYPAD = 'numeric';
