/*
 * Builds the settings the HTML engine draws with from the current theme, language, text ratio and
 * font size setting. Each of these comes from a hook, so a component using it draws again with new
 * settings when one changes. The language decides the fonts, the direction and the message
 * together.
 */
import { useTranlator } from '@/core/language/language';
import { useText } from '@/core/screen/textSize';
import { useFontSizeSetting } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { getFontFamily } from '@/ui/text/fontFamily';

import type { HtmlTheme } from './engine/look';

/**
 * A missing name gives undefined, which the hook turns into 0: `large` adds 2, `small` takes 2
 * away, another setting changes nothing.
 */
const steps: Partial<Record<string, number>> = { small: -2, large: 2 };

const latin = { fontFamily: getFontFamily('regular'), boldFontFamily: getFontFamily('bold') };
const persian = { fontFamily: getFontFamily('regular', true), boldFontFamily: getFontFamily('bold', true) };

/** English paragraphs of a Persian article keep their own digits. */
const latinFonts = {
  [persian.fontFamily]: latin.fontFamily,
  [persian.boldFontFamily]: latin.boldFontFamily,
};

/**
 * Indexed by the language itself, so a further language needs its own entry here.
 */
const truncatedMessages = {
  fa: 'بخشی از محتوا به‌دلیل حجم زیاد نمایش داده نشده است.',
  en: 'Content limit reached.',
};

/** The app's look for HTML, which no screen can change. */
export const useHtmlSettings = () => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const { ratio } = useText();
  const { defaultFontSize } = useFontSizeSetting();
  const theme: HtmlTheme = {
    text: color.COLOR_TEXT_300,
    link: color.COLOR_BLUE_PRIMARY,
    surface: color.COLOR_SURFACE_200,
    background: color.COLOR_SURFACE_100,
    border: color.COLOR_BORDER_200,
    accent: color.COLOR_PRIMARY,
    ...(language === 'fa' ? { ...persian, latinFonts } : latin),
  };
  // `as const` keeps `stylePolicy` and `direction` as literal types instead of plain strings.
  return {
    stylePolicy: 'theme',
    theme,
    direction: language === 'fa' ? 'rtl' : 'ltr',
    fontScale: ratio,
    fontAdjustment: steps[defaultFontSize] ?? 0,
    truncatedMessage: truncatedMessages[language],
    onLinkPress: openUniversalUrl,
  } as const;
};
