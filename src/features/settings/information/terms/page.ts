import type { Language } from '@/core/language/language';
import type { Palette } from '@/core/theme/palettes';
import { generateAssetFontCss } from '@/core/utils/text';

import type { Block } from './blocks';
import { englishTerms } from './en';
import { persianTerms } from './fa';

const REGULAR = 'Vazir-Regular-UI';
const BOLD = 'Vazir-Bold-UI';
/** Both of them for iPhones, whose pages find the app's fonts by family. */
const FAMILY = "'Vazir UI', sans-serif";

const toHtml = (block: Block) => {
  if ('heading' in block) return `<h4>${block.heading}</h4>`;
  if ('text' in block) return `<p>${block.text}</p>`;
  return `<ul>${block.list.map((item) => `<li>${item}</li>`).join('')}</ul>`;
};

const documents = {
  fa: { blocks: persianTerms, direction: 'rtl', font: `'${REGULAR}', ${FAMILY}`, boldFont: `'${BOLD}', ${FAMILY}` },
  en: { blocks: englishTerms, direction: 'ltr', font: 'Arial, Helvetica, sans-serif', boldFont: 'inherit' },
} as const;

/** The terms as a page of their own, which needs no network. `ratio` is the user's text size. */
export const buildTermsPage = (language: Language, color: Palette, ratio: number) => {
  const { blocks, direction, font, boldFont } = documents[language];
  return `<!DOCTYPE html>
<html lang="${language}" dir="${direction}">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1.0">
  <style>
    ${generateAssetFontCss({ fontFileName: REGULAR })}
    ${generateAssetFontCss({ fontFileName: BOLD })}
    body {
      display: flex;
      justify-content: center;
      margin: 0;
      background: ${color.COLOR_SURFACE_100};
      color: ${color.COLOR_TEXT_400};
      font: ${14 * ratio}px/${26 * ratio}px ${font};
    }
    main { width: 100%; max-width: 800px; padding: 15px; box-sizing: border-box; }
    h4 { margin: 24px 0 4px; font-family: ${boldFont}; font-size: inherit; }
    p, li { text-wrap: pretty; }
    p { margin: 0 0 8px; }
    ul { margin: 0; padding-inline-start: 20px; }
  </style>
</head>
<body><main>${blocks.map(toHtml).join('')}</main></body>
</html>`;
};
