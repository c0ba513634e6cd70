/*
 * Turns the text of a style attribute into the few attributes that drawing understands. Each
 * declaration is looked up by its property in a table of readers, which test the value against a
 * strict pattern and return attributes or nothing. The results are merged in the order written, so
 * a later accepted value wins. A reader also gets what has been gathered so far, which the sides
 * of a border need.
 */
import type { HtmlAttributes } from './document';

/**
 * The patterns know small letters only; `parseInlineStyle` lowers a value before it is read.
 */
const color = /^(transparent|#[\da-f]{3,8}|rgba?\( *\d{1,3}%?(?: *, *\d{1,3}%?){2}(?: *, *(?:0|1|0?\.\d+))? *\))$/;
// word processors write in points, inches or centimetres
const length = /^(0|\d+(\.\d+)?(px|pt|in|cm|mm))$/;
/**
 * Unlike a length, a width may be a percentage or a bare number, such as 50% or 120.
 */
const width = /^(0|\d+(\.\d+)?(px|pt|in|cm|mm|%)?)$/;
const lineHeight = /^\d+(\.\d+)?(px)?$/;
const borderStyle = /^(solid|dashed|dotted)$/;

export const parseBox = (value: string, prefix: 'stylePadding' | 'styleMargin'): HtmlAttributes => {
  const words = value.split(/\s+/);
  // One bad word drops the whole box. No length has a sign, so `-9px` is refused as well.
  if (words.length > 4 || !words.every((word) => length.test(word))) return {};
  // Missing sides follow CSS: `4px 0` gives top 4px and right 0, then bottom 4px from the top and
  // left 0 from the right.
  const [top, right = top, bottom = top, left = right] = words;
  return { [`${prefix}Top`]: top, [`${prefix}Right`]: right, [`${prefix}Bottom`]: bottom, [`${prefix}Left`]: left };
};

export const parseBorder = (value: string): HtmlAttributes => {
  if (value === 'none') return { styleBorderWidth: '0' };
  const words = value.split(/\s+/);
  // The words may stand in any order, and an unknown one is passed over: `solid windowtext 1.0pt`
  // gives a style and a width without a colour.
  const parts = {
    styleBorderWidth: words.find((word) => length.test(word)),
    styleBorderStyle: words.find((word) => borderStyle.test(word)),
    styleBorderColor: words.find((word) => color.test(word)),
  };
  return Object.fromEntries(Object.entries(parts).filter(([, part]) => part));
};

/** What has a line at one side is not without lines. */
const parseSide = (value: string, { styleBorderWidth }: HtmlAttributes) =>
  styleBorderWidth === '0' && Number.parseFloat(parseBorder(value).styleBorderWidth ?? '') > 0
    ? { styleBorderWidth: undefined }
    : undefined;

/**
 * With `stored`, the pattern only decides whether the attribute is set: `column-reverse` is kept
 * as 'true'.
 */
const accept = (name: keyof HtmlAttributes, form: RegExp, stored?: string) => (value: string) =>
  form.test(value) ? { [name]: stored ?? value } : undefined;

const readDisplay = accept('styleDisplay', /^((inline-)?(block|flex|grid)|list-item|table(-cell)?)$/);

/** A property that is on or off; "off" takes back what an element around it, or its own tag, has turned on. */
const choose = (name: 'bold' | 'italic', on: RegExp, off: RegExp) => (value: string) => {
  // Off is written as 'false' and not left out, which would look the same as a style that says
  // nothing.
  if (on.test(value)) return { [name]: 'true' };
  return off.test(value) ? { [name]: 'false' } : undefined;
};

/**
 * A map has no inherited keys, so a property called `constructor` finds no reader.
 */
const declarations = new Map<string, (value: string, former: HtmlAttributes) => HtmlAttributes | undefined>([
  ['text-align', accept('textAlign', /^(left|right|center|justify)$/)],
  ['direction', accept('dir', /^(rtl|ltr)$/)],
  ['font-weight', choose('bold', /^(bold|[6-9]00)$/, /^(normal|[1-5]00)$/)],
  ['font-style', choose('italic', /^italic$/, /^normal$/)],
  ['display', (value) => (value === 'none' ? { hidden: 'true' } : readDisplay(value))],
  ...['flex-direction', 'flex-flow'].map((name) => [name, accept('styleColumn', /\bcolumn/, 'true')] as const),
  ...['text-decoration', 'text-decoration-line'].map(
    (name) => [name, accept('strike', /\bline-through\b/, 'true')] as const,
  ),
  ['vertical-align', accept('styleScript', /^(sub|super)$/)],
  ['color', accept('styleColor', color)],
  ['background-color', accept('styleBackgroundColor', color)],
  ['line-height', accept('styleLineHeight', lineHeight)],
  ['width', accept('styleWidth', width)],
  ['padding', (value) => parseBox(value, 'stylePadding')],
  ['margin', (value) => parseBox(value, 'styleMargin')],
  ['border', parseBorder],
  ...['border-top', 'border-right', 'border-bottom', 'border-left'].map((side) => [side, parseSide] as const),
  ['border-width', accept('styleBorderWidth', length)],
  ['border-color', accept('styleBorderColor', color)],
  ['border-style', accept('styleBorderStyle', borderStyle)],
  ['border-collapse', accept('styleBorderCollapse', /^(collapse|separate)$/)],
]);

/** Reads the few declarations that are let through; every other one is dropped, alone. */
export const parseInlineStyle = (style?: string): HtmlAttributes => {
  const attrs: HtmlAttributes = {};
  for (const declaration of style?.split(';') ?? []) {
    const colon = declaration.indexOf(':');
    // Without a colon, the slice below would cut off the last letter and take the rest for a name.
    if (colon < 0) continue;
    const read = declarations.get(declaration.slice(0, colon).trim().toLowerCase());
    if (!read) continue;
    const value = declaration.slice(colon + 1).toLowerCase();
    // A refused value is undefined, which `Object.assign` ignores. An attribute that is itself
    // undefined is copied, and this is how a side with a line takes back the '0' of `border:
    // none`. It works only for a side written after it.
    Object.assign(attrs, read(value.replace(/!important\s*$/, '').trim(), attrs));
  }
  return attrs;
};
