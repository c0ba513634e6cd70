import type { TextStyle } from 'react-native';

import { toLatinDigits } from '@/core/numbers/digitText';
import { italicStyle } from '@/platform/italic';

import type { HtmlAttributes, HtmlNode } from './document';
import type { HtmlLook } from './look';
import { resolveHtmlUrl } from './resolveHtmlUrl';
import { textStyleFor } from './styles';

/** How the texts of inline elements are drawn, beyond the style of their paragraph. */
export type Ink = { style: TextStyle; link?: string; script?: 'sup' | 'sub' };

const noStyle = (): TextStyle | undefined => undefined;
const bold = (look: HtmlLook) => look.bold;
const italic = () => italicStyle;
const underline = (): TextStyle => ({ textDecorationLine: 'underline' });
const strike = (): TextStyle => ({ textDecorationLine: 'line-through' });
const code = (look: HtmlLook): TextStyle => ({ ...look.code, backgroundColor: look.theme.surface });

/** The elements that stand inside a paragraph; every other one ends it. */
const inlineStyles = new Map<string, (look: HtmlLook) => TextStyle | undefined>([
  ...['strong', 'b'].map((tag) => [tag, bold] as const),
  ...['em', 'i', 'cite', 'dfn', 'var'].map((tag) => [tag, italic] as const),
  ...['u', 'ins'].map((tag) => [tag, underline] as const),
  ...['s', 'del', 'strike'].map((tag) => [tag, strike] as const),
  ...['code', 'kbd', 'samp', 'tt'].map((tag) => [tag, code] as const),
  ...['a', 'span', 'small', 'mark', 'sub', 'sup', 'font', 'big', 'abbr', 'acronym'].map(
    (tag) => [tag, noStyle] as const,
  ),
  ...['time', 'data', 'label', 'q', 'bdi', 'bdo', 'wbr', 'nobr'].map((tag) => [tag, noStyle] as const),
]);

/** Word processors mark names and ends of lines with elements of their own, such as `st1:place`. */
export const isInline = ({ tag, attrs }: HtmlNode) =>
  (inlineStyles.has(tag) || tag.includes(':')) && attrs.styleDisplay?.startsWith('inline') !== false;

const besides = ['styleWidth', 'stylePaddingRight', 'stylePaddingLeft', 'styleMarginRight', 'styleMarginLeft'] as const;

/** A button or the like: its words do not touch those beside it. */
export const standsApart = ({ attrs }: HtmlNode) =>
  attrs.styleDisplay === 'inline-part' ||
  (attrs.styleDisplay !== undefined && besides.some((name) => Number.parseFloat(attrs[name] ?? '') > 0));

const readScript = (tag: string, { styleScript }: HtmlAttributes): Ink['script'] => {
  if (tag === 'sup' || styleScript === 'super') return 'sup';
  return tag === 'sub' || styleScript === 'sub' ? 'sub' : undefined;
};

export const inkFor = ({ tag, attrs }: HtmlNode, ink: Ink, look: HtmlLook): Ink => {
  const own = inlineStyles.get(tag)?.(look);
  const style = own ? { ...ink.style, ...own } : ink.style;
  return {
    // direction and alignment belong to whole paragraphs
    style: textStyleFor({ ...attrs, dir: undefined, textAlign: undefined }, style, look),
    link: tag === 'a' ? resolveHtmlUrl(attrs.href, look.baseUrl) : ink.link,
    script: readScript(tag, attrs) ?? ink.script,
  };
};

/** Invisible marks around a part with a direction of its own, so that "+12%" keeps its order in a Persian sentence. */
export const ISOLATE_END = '\u2069';

export const getIsolateStart = ({ tag, attrs }: HtmlNode) => {
  if (attrs.dir === 'rtl') return '\u2067';
  if (attrs.dir === 'ltr' || inlineStyles.get(tag) === code) return '\u2066';
  return tag === 'bdi' ? '\u2068' : undefined;
};

/** Without the mark in front of it, a sign would stand on the other side of the number in a Persian sentence. */
const scripts = {
  sup: { digits: '⁰¹²³⁴⁵⁶⁷⁸⁹', plus: '\u200E⁺', minus: '\u200E⁻' },
  sub: { digits: '₀₁₂₃₄₅₆₇₈₉', plus: '\u200E₊', minus: '\u200E₋' },
};

/** Raises or lowers numbers: 10<sup>-8</sup> must not read as 10-8. */
export const writeScript = (text: string, script: Ink['script']) => {
  if (!script) return text;
  const { digits, plus, minus } = scripts[script];
  return toLatinDigits(text)
    .replace(/\+(?=\d)/g, plus)
    .replace(/[-\u2212\u2013](?=\d)/g, minus)
    .replace(/\d/g, (digit) => digits[Number(digit)]!);
};
