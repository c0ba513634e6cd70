import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { newImageURL } from '@/data/requests/addresses';

import { Text } from '../text/Text';
import { CoinLogo } from './CoinLogo';

export type ChipCoin = { id: number; symbol: string };

const SHOWN = 2;

const Chip = ({ logo, children }: { logo?: ReactNode; children: string }) => {
  const { color } = useTheme();
  const look = {
    borderColor: color.COLOR_BORDER_200,
    backgroundColor: colorToHexWithOpacity(color.COLOR_SURFACE_100, 0.9),
  };
  return (
    <View style={[styles.chip, useDirection().row, look]}>
      {logo}
      <Text size={11} weight="500" style={{ color: color.COLOR_TEXT_500 }}>
        {children}
      </Text>
    </View>
  );
};

/** What an analysis is about: its first coins, and how many more it has. */
export const CoinChips = ({ coins }: { coins: ChipCoin[] }) => {
  const { language } = useTranlator();
  return (
    <View style={[styles.row, useDirection().row]}>
      {coins.slice(0, SHOWN).map(({ id, symbol }) => (
        <Chip key={id} logo={<CoinLogo size={16} logo={`${newImageURL}/${id}/64x64.png`} />}>
          {symbol}
        </Chip>
      ))}
      {coins.length > SHOWN && <Chip>{`+${writeDigits(coins.length - SHOWN, language)}`}</Chip>}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', gap: 4 },
  chip: { alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 3, borderWidth: 1, borderRadius: 8 },
});
