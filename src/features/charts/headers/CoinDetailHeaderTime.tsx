import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { getChartDateLabels } from '../series/dateLabels';

/** The clock and the date; Persian readers get both calendars. */
export const CoinDetailHeaderTime = ({ time }: { time: number }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const { faDate, enDate, faClock, enClock } = getChartDateLabels(time);
  const parts = language === 'fa' ? [faClock, enDate, faDate] : [enClock, enDate];
  return (
    <Text size={10} numberOfLines={1} style={{ color: color.COLOR_TEXT_200, writingDirection: 'ltr' }}>
      {parts.join(' - ')}
    </Text>
  );
};
