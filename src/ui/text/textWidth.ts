/** How wide letters are, in hundredths of the font size: measured in the app's typefaces, in their medium weight. */
const widths = {
  // joiners, and marks that order a text
  0: '\u200C\u200D\u200E\u200F\u2066\u2067\u2068\u2069',
  23: ',',
  29: "اآأإرزژ ijlI.:;'!|،؛٬",
  37: 'بپتثنیيىئلfrtءـ()/۱٫',
  50: 'ودذفقکكگةعغؤvxyzkcsJ−-۰',
  68: 'جچحخطظABCDGHKNOPQRSTUVXYZ۳',
  75: 'w%',
  87: 'سشصضmMW—',
};
const OTHERS = 57;

/** What the last letter of a word adds with its swing. */
const swings = { 36: 'نیيىلقسشصض', 52: 'بپتثفکكگ' };

const byLetter = (groups: Record<number, string>) =>
  new Map(Object.entries(groups).flatMap(([width, letters]) => Array.from(letters, (letter) => [letter, +width])));

const widthOf = byLetter(widths);
const swingOf = byLetter(swings);
const persianLetter = /[\u0620-\u06D3]/;

/** The width of a text on one line, as a multiple of its font size: reckoned, within a few hundredths. */
export const measureText = (text: string) => {
  let width = 0;
  for (let index = 0; index < text.length; index++) {
    const letter = text[index]!;
    width += widthOf.get(letter) ?? OTHERS;
    const swing = swingOf.get(letter);
    if (swing && !persianLetter.test(text[index + 1] ?? '')) width += swing;
  }
  return width / 100;
};
