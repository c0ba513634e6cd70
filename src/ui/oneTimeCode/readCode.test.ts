import { readCode } from './readCode';

test.each([
  ['', ' 12345', '12345'],
  ['', '12 345', '12345'],
  ['', '\u200f12345\u200e', '12345'],
  ['', 'Your code is 12345. It counts for 2 minutes.', '12345'],
  ['', 'Valid for 2 minutes: 12345', '12345'],
  ['123', '1234', '1234'],
  ['12345', '123456', '12345'],
  ['12345', '129345', '12345'],
  ['12345', '54321', '54321'],
])('after "%s" the text "%s" is the code %s', (former, text, code) => {
  expect(readCode(text, former)).toBe(code);
});
