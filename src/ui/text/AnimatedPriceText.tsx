import { type StyleProp, Text as PlatformText, type TextStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { type AmountKind, createFormatters } from '@/core/numbers/formatters';
import { getTomanMetrics, hasHematUnit, stripTomanUnit } from '@/core/numbers/toman';
import { useText } from '@/core/screen/textSize';
import { useTheme } from '@/core/theme/theme';
import type { Numeric } from '@/data/coins/numeric';

import { splitAmountStyle } from './amountStyle';
import { AnimatedTomanSymbol } from './AnimatedTomanSymbol';
import { FlashingText } from './FlashingText';
import { type FontWeight, getFontFamily } from './fontFamily';
import { orderTomanAmount } from './orderTomanAmount';
import { textFitProps } from './textFitProps';
import { TomanAmount } from './TomanAmount';
import { flashTiming, usePriceFlash } from './usePriceFlash';

const formatters = createFormatters();

type Props = {
  value: Numeric;
  /** How the value is written when no text is given. */
  template?: AmountKind;
  /** The ready text; the value is then only compared. */
  formattedValue?: string;
  /** What the price belongs to, such as the coin's id: a recycled row shows another coin without a flash. */
  identityKey?: Numeric;
  /** Draws the Toman sign beside the amount. */
  toman?: boolean;
  tomanSymbolTestID?: string;
  size?: number;
  weight?: FontWeight;
  farsiNum?: boolean;
  fontScale?: boolean;
  /** The colour at rest. */
  initColor?: string;
  style?: StyleProp<TextStyle>;
  adjustsFontSizeToFit?: boolean;
  /** Off: changes show without a flash. */
  transition?: boolean;
};

/** A price that shows for a moment in the rising or falling colour when it moves. */
export const AnimatedPriceText = ({
  value,
  template,
  formattedValue,
  identityKey,
  toman,
  tomanSymbolTestID,
  size,
  weight,
  farsiNum,
  fontScale = true,
  initColor,
  style,
  adjustsFontSizeToFit,
  transition = true,
}: Props) => {
  const { color } = useTheme();
  const { value: texts } = useTranlator();
  const { ratio } = useText();
  const flash = usePriceFlash({ value, identityKey, isOn: transition });
  const restColor = initColor ?? color.COLOR_TEXT_500;
  const flashColor = flash?.isRise ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  const ink = flash ? flashColor : restColor;
  // another price begins another flash: it is their key
  const fading = flash && flashTiming.fade > 0 ? { flashColor, restColor } : undefined;

  const fontSize = (size || 14) * ((fontScale && ratio) || 1);
  const textStyle = [{ fontFamily: getFontFamily(weight, farsiNum) }, style, { fontSize, color: ink }];
  const fit = { numberOfLines: 1, allowFontScaling: false, ...textFitProps(adjustsFontSizeToFit) };
  const text = formattedValue ?? formatters.format(value || '0', template);

  const isToman = toman ?? template === 'toman';
  if (!isToman || hasHematUnit(text)) {
    const props = { ...fit, style: textStyle, children: text };
    return fading ? <FlashingText key={value} {...props} fading={fading} /> : <PlatformText {...props} />;
  }

  const amount = stripTomanUnit(text);
  const ordered = orderTomanAmount(amount);
  const parts = splitAmountStyle(textStyle);
  const direction = ordered.rtl ? 'rtl' : 'ltr';
  const props = {
    ...fit,
    accessibilityLabel: `${amount} ${texts.toman}`,
    style: [parts.text, { writingDirection: direction, textAlign: 'left', flexShrink: 1 }] as const,
    children: ordered.text,
  };
  const sign = { size: getTomanMetrics(fontSize).size, testID: tomanSymbolTestID };
  return (
    <TomanAmount
      fontSize={fontSize}
      color={ink}
      style={parts.container}
      textAlign={parts.text.textAlign}
      symbol={fading && <AnimatedTomanSymbol key={value} fading={fading} {...sign} />}
      symbolTestID={tomanSymbolTestID}
    >
      {fading ? <FlashingText key={value} {...props} fading={fading} /> : <PlatformText {...props} />}
    </TomanAmount>
  );
};
