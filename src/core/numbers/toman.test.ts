import { getTomanMetrics, hasHematUnit, hasTomanAmount, stripTomanUnit } from './toman';

test.each([
  ['۱,۲۳۴ ت', '۱,۲۳۴'],
  ['۱,۲۳۴\u200F تومان ', '۱,۲۳۴'],
  ['1,234IRT', '1,234'],
  [' ۳.۲۰ همت\u200F', '۳.۲۰ همت'],
  [' 12 ', '12'],
])('%p without the Toman unit is %p', (text, amount) => {
  expect(stripTomanUnit(text)).toBe(amount);
});

test('tells hemat amounts and amounts at all', () => {
  expect([hasHematUnit('۳ همت '), hasHematUnit('۳ ت')]).toEqual([true, false]);
  expect([hasTomanAmount('۳ ت'), hasTomanAmount('— ت')]).toEqual([true, false]);
});

test('the sign follows the font size', () => {
  expect(getTomanMetrics(20)).toEqual({ size: 18, gap: 4, translateY: -3 });
  expect(getTomanMetrics(14).size).toBe(14);
});
