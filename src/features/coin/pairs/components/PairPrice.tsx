import { useTranlator } from '@/core/language/language';
import { createFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

const formatters = createFormatters({ language: 'en' });

type Props = { amount?: number; currency: 'usd' | 'toman'; isMain: boolean };

/** A market's price on the upper or lower line of its row. */
export const PairPrice = ({ amount, currency, isMain }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const isToman = currency === 'toman' && amount !== undefined;
  const format = () => {
    if (amount === undefined) return '—';
    return formatters.format(amount, currency === 'usd' ? 'usd' : 'number');
  };
  const mainWeight = isToman && isPersian ? 'bold' : '500';
  return (
    <Text
      size={isMain ? 14 : 11}
      weight={isMain ? mainWeight : undefined}
      toman={isToman}
      farsiNum={isToman && isPersian}
      adjustsFontSizeToFit
      style={{ color: isMain ? color.COLOR_TEXT_500 : color.COLOR_TEXT_200 }}
    >
      {format()}
    </Text>
  );
};
