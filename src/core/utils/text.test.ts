import { generateAssetFontCss, getFirstParagraph, getLetters, getToastDuration, toToastText } from './text';

test.each([
  [undefined, ''],
  [[' a ', '', 5], 'a\n5'],
  [{ email: ['taken', 'too long'], age: { min: [true] }, none: [] }, 'taken\ntoo long\ntrue'],
  [{ a: '', b: [null] }, ''],
  [() => 'text', ''],
])('the messages in %j', (value, text) => {
  expect(toToastText(value)).toBe(text);
});

test.each([
  [0, 3000],
  [26, 3060],
  [108, 7980],
  [109, 8000],
])('a toast of %s letters stays %s ms', (length, duration) => {
  expect(getToastDuration('x'.repeat(length))).toBe(duration);
});

test.each([
  ['«Buy»  at 5%.', '"buy" at 5 %', true],
  ['1. Now!', '1. now…', true],
  ['❤️', '❤️ ', true],
  ['❤️', '👍', false],
  ['sell at 1.5', 'sell at 15', false],
  ['-5%', '5%', false],
  ['۱٫۵ گرم', '۱۵ گرم', false],
])('%s and %s read alike: %s', (text, other, isAlike) => {
  expect(getLetters(text) === getLetters(other)).toBe(isAlike);
});

test('the first paragraph, or all when there is none', () => {
  expect(getFirstParagraph('</p><h1>t</h1><p class="a">one</p><p>two</p>')).toBe('<p class="a">one</p>');
  expect(getFirstParagraph('<p>open')).toBe('<p>open');
});

test('the font rule of a web page', () => {
  expect(generateAssetFontCss({ fontFileName: 'Vazir' })).toBe(
    "@font-face {\n        font-family: 'Vazir';\n        src: local('Vazir'), url('file:///android_asset/fonts/Vazir.ttf') ;\n    }",
  );
});
