import { Children } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { hasHematUnit, hasTomanAmount, stripTomanUnit } from '@/core/numbers/toman';
import { wholeLetters } from '@/platform/wholeLetters';

import { splitAmountStyle } from './amountStyle';
import { type FontWeight, getFontFamily } from './fontFamily';
import { orderTomanAmount } from './orderTomanAmount';
import { textFitProps } from './textFitProps';
import { TomanAmount } from './TomanAmount';
import { useFontSize } from './useFontSize';
import { isLatin } from './writingDirection';

type TextProps = PlatformTextProps & {
  weight?: FontWeight;
  /** The designed size, 14 by default; a `fontSize` in the style has no effect. */
  size?: number;
  /** Draws every digit as a Persian one, whatever the language. */
  farsiNum?: boolean;
  /** Off: the text-size ratio is not applied. */
  fontScale?: boolean;
  /** Draws an amount with the Toman sign in place of its unit word. */
  toman?: boolean;
  tomanSymbolTestID?: string;
};

/** The amount without its unit, or nothing when it has to stay plain text. */
const readTomanAmount = (children: TextProps['children']) => {
  const parts = Children.toArray(children);
  if (!parts.every((part) => typeof part === 'string' || typeof part === 'number')) return undefined;
  const amount = stripTomanUnit(parts.join(''));
  return hasTomanAmount(amount) && !hasHematUnit(amount) ? amount : undefined;
};

/** A text without a Persian letter would else have its last sign in front: "!Hello". */
const latin = { writingDirection: 'ltr' } as const;

/** The one text of the app's screens; what people have written is a `WrittenText`. */
export const Text = ({
  children,
  weight,
  size,
  style,
  farsiNum,
  fontScale,
  toman,
  tomanSymbolTestID,
  adjustsFontSizeToFit,
  accessibilityLabel,
  ...props
}: TextProps) => {
  const { value } = useTranlator();
  const fontSize = useFontSize(size, fontScale);
  const common = {
    ...props,
    ...textFitProps(adjustsFontSizeToFit, props.numberOfLines),
    allowFontScaling: false,
  };
  const fullStyle = [
    { fontFamily: getFontFamily(weight, farsiNum) },
    common.numberOfLines === 1 && wholeLetters,
    style,
    typeof children === 'string' && isLatin(children) && latin,
    { fontSize },
  ];

  const amount = toman ? readTomanAmount(children) : undefined;
  if (!amount) {
    return (
      <PlatformText {...common} accessibilityLabel={accessibilityLabel} style={fullStyle}>
        {children}
      </PlatformText>
    );
  }

  const { text, container } = splitAmountStyle(fullStyle);
  const ordered = orderTomanAmount(amount);
  return (
    <TomanAmount
      fontSize={fontSize}
      color={text.color}
      style={container}
      textAlign={text.textAlign}
      symbolTestID={tomanSymbolTestID}
    >
      <PlatformText
        {...common}
        accessibilityLabel={accessibilityLabel ?? `${amount} ${value.toman}`}
        style={[text, { writingDirection: ordered.rtl ? 'rtl' : 'ltr', textAlign: 'left', flexShrink: 1 }]}
      >
        {ordered.text}
      </PlatformText>
    </TomanAmount>
  );
};
