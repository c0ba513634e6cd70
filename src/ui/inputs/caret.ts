/** Characters that come and go as a number is grouped. */
export const GROUPING = ',،٬ \u00A0\n';

const strip = (text: string, grouping: string) =>
  text
    .split('')
    .filter((character) => !grouping.includes(character))
    .join('');

/** How many characters stand behind a place, grouping left out. */
export const countBehind = (text: string, place: number, grouping: string) => strip(text.slice(place), grouping).length;

/** The place with so many characters behind it, left of a grouping comma, so that the next backspace takes a digit. */
export const findPlace = (text: string, behind: number, grouping: string) => {
  let place = text.length;
  // behind a comma that was just typed
  if (behind === 0) return place;
  let missing = behind;
  while (place > 0) {
    const isGrouping = grouping.includes(text.charAt(place - 1));
    if (missing === 0 && !isGrouping) break;
    if (!isGrouping) missing -= 1;
    place -= 1;
  }
  return place;
};

/** How many of the characters behind the cursor an edit has left there. */
export const keepBehind = (before: string, after: string, behind: number, grouping: string) => {
  const former = strip(before, grouping);
  const present = strip(after, grouping);
  let kept = Math.min(behind, former.length);
  while (!present.endsWith(former.slice(former.length - kept))) kept -= 1;
  return kept;
};
