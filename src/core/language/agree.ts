/** The words that follow a count: "assets", but 1 "asset". Takes regular plurals; a Persian word has one form here. */
export const agree = (count: unknown, words: string) => (Number(count) === 1 ? words.replace(/s\b/, '') : words);
