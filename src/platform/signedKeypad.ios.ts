/** The numeric keypad of iPhones has no minus sign. */
export const SIGNED_KEYPAD = 'numbers-and-punctuation';
