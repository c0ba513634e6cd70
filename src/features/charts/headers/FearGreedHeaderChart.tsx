import { StyleSheet, View } from 'react-native';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { Text } from '@/ui/text/Text';

import type { ColorBand } from '../models';
import { findBand } from '../series/colorBands';
import { useTouchedPoint } from '../series/useChartPress';
import type { HeaderProps } from './HeaderProps';
import { IndexHeader } from './IndexHeader';

type Props = HeaderProps & { multiColors: readonly ColorBand[] };

/** The market's mood from 0 to 100 with its name. */
export const FearGreedHeaderChart = ({ chartPath: { points }, press, width, multiColors }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const point = useTouchedPoint(press, points) ?? points.at(-1);
  const band = point && findBand(multiColors, point.usdPriceNumber);
  const ground = band?.color ?? color.COLOR_BORDER_200;
  const soft = { color: color.COLOR_TEXT_200 };
  return (
    <IndexHeader title={value.fear_and_greed_title} width={width} isReady={Boolean(point)}>
      <View style={[styles.badge, { backgroundColor: ground }]}>
        <Text weight="700" size={12} style={{ color: standOut(color.COLOR_TEXT_ON, ground, 4.5) }}>
          {getLocalizedLabel(band, language)}
        </Text>
      </View>
      <Text weight="500" style={soft}>
        <Text weight="500" style={{ color: color.COLOR_TEXT_400 }}>
          {point?.usdPriceNumber}
        </Text>
        /100
      </Text>
    </IndexHeader>
  );
};

const styles = StyleSheet.create({ badge: { borderRadius: 4, paddingHorizontal: 6, paddingVertical: 2 } });
