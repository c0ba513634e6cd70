import { Image, Text, type TextStyle } from 'react-native';

import { getDirectionMark, getWritingDirection } from '../../text/writingDirection';
import { isCode, splitAtCodes } from './codeWords';
import type { Ink } from './inline';
import type { HtmlLook } from './look';
import type { Place } from './place';

export type Run = { text: string; ink: Ink; emoji?: string };

type Frame = Pick<Place, 'style' | 'pre' | 'isHeading'>;

const addsTo = (paragraph: TextStyle, own: TextStyle) => {
  for (const name in own) {
    if (own[name as keyof TextStyle] !== paragraph[name as keyof TextStyle]) return true;
  }
  return false;
};

const getParagraphStyle = (text: string, { style, pre }: Frame, { root, rtl }: HtmlLook): TextStyle => {
  if (pre) return { ...root, ...style, writingDirection: 'ltr', textAlign: 'left' };
  return { ...root, writingDirection: getWritingDirection(text, rtl ? 'rtl' : 'ltr'), ...style };
};

/** The runs of text between two blocks, as one text. */
export const drawParagraph = (runs: Run[], place: Frame, look: HtmlLook, key: number) => {
  const { theme } = look;
  const text = runs.map((run) => run.text).join('');
  const style = getParagraphStyle(text, place, look);

  const fonts = getWritingDirection(text, 'rtl') === 'ltr' ? theme.latinFonts : undefined;
  const setFont = (given: TextStyle): TextStyle => {
    const latin = given.fontFamily && fonts?.[given.fontFamily];
    return latin ? { ...given, fontFamily: latin } : given;
  };

  const drawWords = (words: string, family = style.fontFamily) => {
    const latin = family && !fonts && theme.latinFonts?.[family];
    if (!latin || !isCode(words)) return words;
    return splitAtCodes(words).map((word, index) =>
      isCode(word) ? (
        <Text key={index} allowFontScaling={false} style={{ fontFamily: latin }}>
          {word}
        </Text>
      ) : (
        word
      ),
    );
  };

  const drawRun = ({ text: written, ink, emoji }: Run, index: number) => {
    const { link } = ink;
    const words = drawWords(written, ink.style.fontFamily);
    if (!link && !emoji && !addsTo(style, ink.style)) return words;
    return (
      <Text
        key={index}
        allowFontScaling={false}
        accessibilityRole={link ? 'link' : undefined}
        onPress={link ? () => look.onLinkPress?.(link) : undefined}
        style={[setFont(ink.style), link && { color: theme.link, textDecorationLine: 'underline' }]}
      >
        {emoji ? (
          <Image source={{ uri: emoji }} accessibilityLabel={written} resizeMode="contain" style={emojiSize} />
        ) : (
          words
        )}
      </Text>
    );
  };

  return (
    <Text
      key={key}
      allowFontScaling={false}
      accessibilityRole={place.isHeading ? 'header' : undefined}
      style={setFont(style)}
    >
      {getDirectionMark(text, style.writingDirection === 'rtl' ? 'rtl' : 'ltr')}
      {runs.map(drawRun)}
    </Text>
  );
};

const emojiSize = { width: 20, height: 20 };
