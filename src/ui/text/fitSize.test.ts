import { fitSize } from './fitSize';
import { measureText } from './textWidth';

// measured by a browser in the app's typeface
test.each([
  ['Decentralized Finance (DeFi)', 12.84],
  ['سکه امامی ضرب پیش از سال ۱۳۸۶', 14.03],
  ['شبکه‌های زیرساخت فیزیکی غیرمتمرکز', 14.91],
  ['8,097,986,600', 6.36],
])('the width of "%s" is reckoned to a tenth', (text, width) => {
  expect(measureText(text) / width).toBeGreaterThan(0.98);
  expect(measureText(text) / width).toBeLessThan(1.1);
});

test.each([
  [100, 0, 14],
  [60, 0, 12],
  [60, 2, 11],
  [10, 0, 11],
])('in a width of %d, with a step of %d, "Ethereum" is written in %d', (width, step, size) => {
  expect(fitSize('Ethereum', width, [14, 12, 11], step)).toBe(size);
});
