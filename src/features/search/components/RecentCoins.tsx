/*
 * Shows the coins kept from earlier searches as a sideways row of chips, with a button that
 * empties the list after a question. The button only raises the sheet; cancelling lowers it again,
 * and confirming lowers it and calls onClear. The list belongs to the caller, so the chips
 * disappear only when the caller passes other coins.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { SidewaysRow } from '@/ui/layout/SidewaysRow';
import { DeleteModeSheet } from '@/ui/sheets/DeleteModeSheet';
import { Text } from '@/ui/text/Text';

import type { RecentCoin } from '../recents';

/**
 * The coins are expected in the order of readRecents, the oldest first; the order is turned below
 * for display.
 */
type Props = { coins: RecentCoin[]; onClear: () => void };

/** The coins that were opened from here before. */
export const RecentCoins = ({ coins, onClear }: Props) => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const [asksToClear, setAsksToClear] = useState(false);
  // The visibility of the sheet hangs on this state alone, so it is lowered here as well;
  // otherwise it would stay up after the list has been cleared.
  const clear = () => {
    setAsksToClear(false);
    onClear();
  };
  // The chips are drawn from a reversed copy: coins stored as 1, 2, 3 show as 3, 2, 1, the latest
  // addition first. Reversing the array itself would change the caller's list and turn the order
  // again on each render.
  return (
    <View style={styles.area}>
      <View style={[styles.title, direction.row]}>
        <Text size={13} weight="500" style={{ color: color.COLOR_TEXT_400 }}>
          {value.recent_search}
        </Text>
        <Pressable accessibilityRole="button" hitSlop={14} onPress={() => setAsksToClear(true)}>
          <Text size={12} style={{ color: color.COLOR_CHART_DOWN }}>
            {value.clear}
          </Text>
        </Pressable>
      </View>
      <SidewaysRow keyboardShouldPersistTaps="handled" contentContainerStyle={styles.chips}>
        {coins.toReversed().map(({ id, symbol, logo }) => (
          <Pressable
            key={id}
            accessibilityRole="button"
            accessibilityLabel={symbol}
            hitSlop={{ top: 5, bottom: 5 }}
            onPress={() => navigation.navigate('CoinDetail', { idOrSlug: id })}
            style={({ pressed }) => [styles.chip, { borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.6 : 1 }]}
          >
            {logo ? <CoinLogo size={18} logo={logo} /> : null}
            <Text size={12} style={{ color: color.COLOR_TEXT_400 }}>
              {symbol}
            </Text>
          </Pressable>
        ))}
      </SidewaysRow>
      <DeleteModeSheet
        isVisible={asksToClear}
        title={value.delete_recent_search}
        description={value.sure_delete_recent_search}
        cancelTitle={value.cancel}
        confirmTitle={value.delete}
        onCancel={() => setAsksToClear(false)}
        onConfirm={clear}
      />
    </View>
  );
};

/**
 * A chip of 34 with a hitSlop of 5 above and below takes presses over a height of 44. The radius
 * of 17 is half the height, which makes the ends round; change the two together.
 */
const styles = StyleSheet.create({
  area: { marginBottom: 16 },
  title: { minHeight: 32, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 20 },
  chips: { gap: 8, paddingHorizontal: 20, paddingTop: 6 },
  chip: {
    height: 34,
    minWidth: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 17,
  },
});
