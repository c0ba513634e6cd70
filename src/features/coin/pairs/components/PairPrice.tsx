import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { type PairCurrency, writePairPrice } from '../priceText';
import { type LastColumn, priceWidths } from './columns';

const MAIN_SIZES = [14, 13, 12, 11] as const;
const SECOND_SIZES = [11, 10, 9] as const;

type Props = { amount?: number; currency: PairCurrency; isMain: boolean; beside: LastColumn };

/** A market's price on the upper or lower line of its row. */
export const PairPrice = ({ amount, currency, isMain, beside }: Props) => {
  const { color } = useTheme();
  const fontStep = useFontStep();
  const isPersian = useTranlator().language === 'fa';
  const isToman = currency === 'toman' && amount !== undefined;
  const text = writePairPrice(currency, amount);
  // the Toman sign is about as wide as its figures are high
  const sizes = isMain ? MAIN_SIZES : SECOND_SIZES;
  const width = priceWidths[beside] - (isToman ? sizes[0] : 0);
  const mainWeight = isToman && isPersian ? 'bold' : '500';
  return (
    <Text
      size={fitSize(text, width, sizes, fontStep)}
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
