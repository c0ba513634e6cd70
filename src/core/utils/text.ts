/** The messages in any value that a server may send as its error, one on each line. */
export const toToastText = (value: unknown): string => {
  if (typeof value === 'string') return value.trim();
  if (typeof value === 'number' || typeof value === 'boolean') return String(value);
  if (typeof value !== 'object' || value === null) return '';
  return Object.values(value).map(toToastText).filter(Boolean).join('\n');
};

/** The last word of a line of text is not left alone on a line of the screen. */
export const keepLastWords = (text: string) => text.replace(/ (\S+)$/gm, '\u00A0$1');

/** How long it takes to read a toast, in milliseconds. */
export const getToastDuration = (text: string) => Math.min(8000, Math.max(3000, 1500 + 60 * text.length));

export const getFirstParagraph = (html: string) => {
  const start = html.indexOf('<p');
  const end = html.indexOf('</p>', start);
  return start < 0 || end < 0 ? html : html.slice(start, end + '</p>'.length);
};

/** The stop of a font size on the slider in the settings. */
export const getFontSizeIndex = (size: string | undefined) => {
  if (size === 'small') return 1;
  return size === 'large' ? 3 : 2;
};

/** Makes a font that the Android app ships known to a page in a web view. */
export const generateAssetFontCss = ({
  fontFileName,
  extension = 'ttf',
}: {
  fontFileName: string;
  extension?: string;
}) =>
  `@font-face {
        font-family: '${fontFileName}';
        src: local('${fontFileName}'), url('file:///android_asset/fonts/${fontFileName}.${extension}') ;
    }`;

/**
 * What is left of a text after servers have tidied up its spaces, signs and capitals: letters and figures ("-1.5" is not
 * "15"), or its signs when it has neither.
 */
export const getLetters = (text: string) =>
  text.replace(/(?![-+−.,:/٫٬]\p{N})[^\p{L}\p{N}]/gu, '').toLowerCase() || text.replace(/\s/g, '');
