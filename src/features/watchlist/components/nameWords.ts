/** What the field for a watchlist's name asks for. */
export const nameWords = { fa: 'نام لیست', en: 'list name' };
