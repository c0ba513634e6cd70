import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { type PairCurrency, writePairPrice } from '../priceText';
import { type LastColumn, priceWidths } from './columns';

const SECOND_SIZE = 11;

type Props = { amount?: number; currency: PairCurrency; isMain: boolean; beside: LastColumn };

/** A market's price on the upper or lower line of its row. */
export const PairPrice = ({ amount, currency, isMain, beside }: Props) => {
  const { color } = useTheme();
  const fontStep = useFontStep();
  const isPersian = useTranlator().language === 'fa';
  const isToman = currency === 'toman' && amount !== undefined;
  const text = writePairPrice(currency, amount);
  // the Toman sign is about as wide as its figures are high
  const width = priceWidths[beside] - (isToman ? SECOND_SIZE : 0);
  const mainWeight = isToman && isPersian ? 'bold' : '500';
  return (
    <Text
      size={isMain ? 14 : fitSize(text, width, [SECOND_SIZE, 10, 9], fontStep)}
      weight={isMain ? mainWeight : undefined}
      toman={isToman}
      farsiNum={isToman && isPersian}
      adjustsFontSizeToFit
      style={{ color: isMain ? color.COLOR_TEXT_500 : color.COLOR_TEXT_200 }}
    >
      {text}
    </Text>
  );
};
