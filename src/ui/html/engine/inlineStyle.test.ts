/*
 * Checks which declarations of a style attribute are let through, and under which names and values
 * they come out.
 */
import { parseInlineStyle } from './inlineStyle';

// A refused value leaves an earlier one standing: `heavy` does not undo `bold`. An accepted one
// replaces it, so 400 after `bold` gives 'false'.
test.each([
  ['COLOR: red; color: #ABC', { styleColor: '#abc' }],
  ['color: red; color: hsl(1,2%,3%); color: expression(1)', {}],
  ['background-color: rgba( 1, 20 ,255, .5 )', { styleBackgroundColor: 'rgba( 1, 20 ,255, .5 )' }],
  ['background: url(x); position: fixed; font-size: 90px; constructor: 1', {}],
  ['display: NONE !important ', { hidden: 'true' }],
  ['font-weight: bold; font-weight: 400', { bold: 'false' }],
  ['font-weight: bold; font-weight: heavy; font-style: oblique', { bold: 'true' }],
  [
    'padding: 4px 0',
    { stylePaddingTop: '4px', stylePaddingRight: '0', stylePaddingBottom: '4px', stylePaddingLeft: '0' },
  ],
  ['padding: 1em; padding: 1px 1px 1px 1px 1px; margin: -9px', {}],
  ['border: 1px dashed #CCC', { styleBorderWidth: '1px', styleBorderStyle: 'dashed', styleBorderColor: '#ccc' }],
  ['border: none', { styleBorderWidth: '0' }],
  ['border: solid windowtext 1.0pt; border-left: none', { styleBorderWidth: '1.0pt', styleBorderStyle: 'solid' }],
  ['border: none; border-bottom: solid windowtext 1.0pt', {}],
  [
    'width: 50%; line-height: 1.5; text-align: center',
    { styleWidth: '50%', styleLineHeight: '1.5', textAlign: 'center' },
  ],
])('%s', (style, expected) => {
  // `toEqual` passes over properties that are undefined, so a border width taken back by
  // `border-bottom` matches an empty object.
  expect(parseInlineStyle(style)).toEqual(expected);
});
