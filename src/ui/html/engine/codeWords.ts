/** Addresses of wallets and names such as "Web3" belong to no language, and keep their own digits in every text. */
export const isCode = (word: string) => /\d/.test(word) && /[A-Za-z]/.test(word);

/** The words of Latin signs, and what stands between them. */
export const splitAtCodes = (text: string) => (isCode(text) ? text.split(/([!-~]+)/) : [text]);
