const digits = ['۰۱۲۳۴۵۶۷۸۹', '٠١٢٣٤٥٦٧٨٩'];

const toLatinDigit = (digit: string) =>
  String(digits.map((set) => set.indexOf(digit)).find((value) => value >= 0) ?? digit);

/** A text as it is searched: whatever the letters' case, the keyboard, the digits and the joiners of Persian words. */
export const toSearchText = (text: string) =>
  text
    .toLowerCase()
    .replace(/[۰-۹٠-٩]/g, toLatinDigit)
    .replaceAll('ي', 'ی')
    .replaceAll('ك', 'ک')
    .replace(/[\s\u200c]+/g, ' ')
    .trim();
