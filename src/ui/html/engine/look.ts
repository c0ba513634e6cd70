import type { TextStyle } from 'react-native';

import { codeFont } from '@/platform/codeFont';

import type { WritingDirection } from '../../text/writingDirection';

export type HtmlTheme = {
  text: string;
  link: string;
  /** Behind code, quotes and the heads of tables. */
  surface: string;
  /** Behind the other cells of tables. */
  background: string;
  border: string;
  /** The bar beside a quote. */
  accent: string;
  fontFamily?: string;
  boldFontFamily?: string;
  codeFontFamily?: string;
  /** What stands in for a family in paragraphs without a right-to-left letter. */
  latinFonts?: Partial<Record<string, string>>;
};

export const defaultHtmlTheme: HtmlTheme = {
  text: '#222',
  link: '#1766cc',
  surface: '#eee',
  background: '#fff',
  border: '#ccc',
  accent: '#1766cc',
};

export type HtmlLookProps = {
  /** Uses a smaller base size and tighter paragraphs when "compact". */
  variant?: 'rich' | 'compact';
  /** Relative addresses of links and pictures begin here. */
  baseUrl?: string;
  direction?: WritingDirection;
  theme?: HtmlTheme;
  /** Multiplies every size of text. */
  fontScale?: number;
  /** Added to every size of text before scaling. */
  fontAdjustment?: number;
  fontSize?: number;
  onLinkPress?: (address: string) => void;
  /** For pictures outside links. */
  onImagePress?: (address: string) => void;
  loadImages?: boolean;
  /** With "source" the colours, line heights and boxes that the HTML itself asks for count too. */
  stylePolicy?: 'theme' | 'source';
};

export const headingSizes = { h1: 24, h2: 20, h3: 18, h4: 17, h5: 16, h6: 15 };

/** How a document is drawn, worked out once for all its elements. */
export type HtmlLook = {
  theme: HtmlTheme;
  baseUrl: string;
  rtl: boolean;
  compact: boolean;
  fromSource: boolean;
  loadImages: boolean;
  onLinkPress?: (address: string) => void;
  onImagePress?: (address: string) => void;
  /** The style of plain text. */
  root: TextStyle & { fontSize: number };
  bold: TextStyle;
  notBold: TextStyle;
  code: TextStyle;
  getFontSize: (designed: number) => number;
};

export const createHtmlLook = ({
  variant,
  baseUrl = '',
  direction,
  theme = defaultHtmlTheme,
  fontScale = 1,
  fontAdjustment = 0,
  fontSize,
  onLinkPress,
  onImagePress,
  loadImages = true,
  stylePolicy,
}: HtmlLookProps): HtmlLook => {
  const compact = variant === 'compact';
  const rtl = direction === 'rtl';
  const scale = Number.isFinite(fontScale) && fontScale > 0 ? fontScale : 1;
  const getFontSize = (designed: number) => Math.max(8, (designed + fontAdjustment) * scale);
  const size = getFontSize(fontSize ?? (compact ? 14 : 15));
  const notBold: TextStyle = theme.boldFontFamily ? { fontFamily: theme.fontFamily } : { fontWeight: 'normal' };
  return {
    theme,
    baseUrl,
    rtl,
    compact,
    fromSource: stylePolicy === 'source',
    loadImages,
    onLinkPress,
    onImagePress,
    root: {
      fontFamily: theme.fontFamily,
      fontStyle: 'normal',
      ...notBold,
      color: theme.text,
      fontSize: size,
      lineHeight: size * 1.65,
      textAlign: rtl ? 'right' : 'left',
      writingDirection: rtl ? 'rtl' : 'ltr',
    },
    // a family that is bold already: asked for a bolder one, Android takes its own typeface
    bold: theme.boldFontFamily ? { fontFamily: theme.boldFontFamily } : { fontWeight: 'bold' },
    notBold,
    code: { fontFamily: theme.codeFontFamily ?? codeFont },
    getFontSize,
  };
};
