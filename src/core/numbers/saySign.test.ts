import { saySign } from './saySign';

test.each([
  ['$566', -566, '−$566'],
  ['-$566', -566, '-$566'],
  ['$566', 566, '$566'],
  ['', -1, ''],
  [undefined, -1, undefined],
])('%s for %d is read out as %s', (text, value, spoken) => {
  expect(saySign(text, value)).toBe(spoken);
});
