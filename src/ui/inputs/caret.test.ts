import { countBehind, findPlace, GROUPING, keepBehind } from './caret';

/** Takes texts with the cursor drawn into them. */
const moveCaret = (before: string, typed: string, shown: string) => {
  const place = before.indexOf('|');
  const former = before.replace('|', '');
  const behind = keepBehind(former, typed, countBehind(former, place, GROUPING), GROUPING);
  const next = findPlace(shown, behind, GROUPING);
  return `${shown.slice(0, next)}|${shown.slice(next)}`;
};

test.each([
  ['a digit at the end', '1,234|', '1,2345', '12,345', '12,345|'],
  ['a digit in the middle', '1,2|34', '1,2534', '12,534', '12,5|34'],
  ['a digit in a Persian amount', '۱,۲|۳۴', '۱,۲5۳۴', '۱۲,۵۳۴', '۱۲,۵|۳۴'],
  ['a deleted digit', '12,3|45', '12,45', '1,245', '1,2|45'],
  ['a deleted comma: the next backspace takes a digit', '1,|234', '1234', '1,234', '1|,234'],
  ['an equal digit beside it', '1|11', '1111', '1,111', '1,1|11'],
  ['a refused point', '1.5|6', '1.5.6', '1.56', '1.5|6'],
  ['another amount pasted over all', '1,234|', '987654', '987,654', '987,654|'],
])('the cursor stays behind %s', (_name, before, typed, shown, expected) => {
  expect(moveCaret(before, typed, shown)).toBe(expected);
});
