import type { TextStyle, ViewStyle } from 'react-native';

import { italicStyle } from '@/platform/italic';

import type { HtmlAttributes } from './document';
import type { HtmlLook } from './look';

// what the HTML asks for beyond these would push the text off the screen
const WIDEST_SPACE = 32;
const WIDEST_BORDER = 4;

/** In pixels. */
const units = { px: 1, pt: 4 / 3, in: 96, cm: 96 / 2.54, mm: 96 / 25.4 };

const readLength = (value?: string, most = WIDEST_SPACE) =>
  value === undefined ? undefined : Math.min(dimension(value, 0) ?? 0, most);

/** A width or height as written in the HTML; a percentage counts from `reference`. */
export const dimension = (value: string | undefined, reference: number) => {
  if (!value) return undefined;
  if (value === '0') return 0;
  const [, digits, unit] = /^\s*(\d*\.?\d+|\d+\.)(px|pt|in|cm|mm|%)?\s*$/.exec(value) ?? [];
  const number = Number(digits);
  if (!Number.isFinite(number)) return undefined;
  if (unit === '%') return (reference * number) / 100;
  if (unit) return number * units[unit as keyof typeof units];
  return number > 0 ? number : undefined;
};

const readLineHeight = (value: string, fontSize: number) => {
  const height = value.endsWith('px') ? Number.parseFloat(value) : Number(value) * fontSize;
  // lines neither cover each other nor drift apart
  return height > 0 ? Math.min(Math.max(height, fontSize), fontSize * 4) : undefined;
};

type Writable<Style> = { -readonly [Name in keyof Style]: Style[Name] };

const readTextStyle = (attrs: HtmlAttributes, given: TextStyle, look: HtmlLook): TextStyle => {
  const style: Writable<TextStyle> = {};
  if (attrs.dir === 'rtl' || attrs.dir === 'ltr') {
    style.writingDirection = attrs.dir;
    style.textAlign = attrs.dir === 'rtl' ? 'right' : 'left';
  }
  if (attrs.textAlign) style.textAlign = attrs.textAlign as TextStyle['textAlign'];
  if (look.fromSource) {
    if (attrs.styleColor) style.color = attrs.styleColor;
    if (attrs.styleBackgroundColor) style.backgroundColor = attrs.styleBackgroundColor;
    const lineHeight =
      attrs.styleLineHeight && readLineHeight(attrs.styleLineHeight, given.fontSize ?? look.root.fontSize);
    if (lineHeight) style.lineHeight = lineHeight;
  }
  if (attrs.bold === 'true') Object.assign(style, look.bold);
  // the typeface of code has one weight
  if (attrs.bold === 'false' && given.fontFamily !== look.code.fontFamily) Object.assign(style, look.notBold);
  if (attrs.italic) Object.assign(style, attrs.italic === 'true' ? italicStyle : { fontStyle: 'normal' });
  if (attrs.strike) style.textDecorationLine = 'line-through';
  return style;
};

/** The style of an element's texts: the given one, changed by what its attributes say. */
export const textStyleFor = (attrs: HtmlAttributes, style: TextStyle, look: HtmlLook): TextStyle => {
  const own = readTextStyle(attrs, style, look);
  for (const _ in own) return { ...style, ...own };
  return style;
};

/** Spacing, size and border that the HTML gives a block. */
export const boxStyleFor = (attrs: HtmlAttributes, width: number, look: HtmlLook): ViewStyle => {
  const style: ViewStyle = {
    backgroundColor: look.fromSource ? attrs.styleBackgroundColor : undefined,
    paddingTop: readLength(attrs.stylePaddingTop),
    paddingRight: readLength(attrs.stylePaddingRight),
    paddingBottom: readLength(attrs.stylePaddingBottom),
    paddingLeft: readLength(attrs.stylePaddingLeft),
    marginTop: readLength(attrs.styleMarginTop),
    marginRight: readLength(attrs.styleMarginRight),
    marginBottom: readLength(attrs.styleMarginBottom),
    marginLeft: readLength(attrs.styleMarginLeft),
    width: dimension(attrs.styleWidth ?? attrs.width, width),
    borderWidth: readLength(attrs.styleBorderWidth, WIDEST_BORDER),
    borderColor: look.fromSource ? attrs.styleBorderColor : undefined,
    borderStyle: attrs.styleBorderStyle as ViewStyle['borderStyle'],
  };
  return Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined));
};
