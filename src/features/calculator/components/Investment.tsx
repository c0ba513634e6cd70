/*
 * Holds the form for an investment: the asset, the amount of the first purchase, its date and the
 * amount bought every month. The asset belongs to the parent, the two amounts to their own
 * useAmount, and the date to the state here. The date is turned into a period for asking prices,
 * and the card with the result is drawn only while there is such a period. The date starts as
 * today and follows the calendar until the user names another one.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { DatePicker } from '@/ui/inputs/DatePicker';
import { writeDateInput } from '@/ui/inputs/parseDateInput';
import { useToday } from '@/ui/inputs/useToday';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import { getBuyPeriod } from '../buyPeriod';
import { useAmount } from '../useAmount';
import type { CalculatorCoin } from '../useLiveCoin';
import { AmountField } from './AmountField';
import { CalculateInvestCard } from './CalculateInvestCard';

/**
 * A label above one field, aligned to the reading direction of the language.
 */
const Block = ({ label, children }: { label: string; children: ReactNode }) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={styles.block}>
      <Text size={13} weight="400" style={{ color: color.COLOR_TEXT_200, ...direction.align }}>
        {label}
      </Text>
      {children}
    </View>
  );
};

/**
 * Only the first asset plays a part here, so the handler is asked for no other side.
 */
type Props = { firstCoin?: CalculatorCoin; onClickChangeCoin: (side: 'first') => void };

/** What a purchase on a past day, and the same again every month, is worth today. */
export const Investment = ({ firstCoin, onClickChangeCoin }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  // Two separate calls, so that each purchase has its own amount and unit: the first may be in
  // coins and the monthly one in dollars.
  const bought = useAmount();
  const monthly = useAmount();
  const today = useToday();
  // This is the day that the picker was started with, not the one that was chosen. After midnight
  // it is set during the render, which makes React render again at once; by then it equals today,
  // so the update doesn't repeat. The new day also changes the picker's key, which mounts it
  // afresh with the new date.
  const [firstDay, setFirstDay] = useState(today);
  // Undefined until the user picks a date. From then on it wins over firstDay and stops the change
  // at midnight.
  const [namedDate, setNamedDate] = useState<string>();
  // a page that is left open over midnight is one of the new day
  if (!namedDate && firstDay.compare(today) !== 0) setFirstDay(today);
  // Written in the format of the language, so that it can be compared as text with what the picker
  // reports. An equal date is ignored only while namedDate is unset; later it must be taken, or
  // nobody could go back from another day to today.
  const firstDate = writeDateInput(firstDay, language);
  // useNow supplies the present time, on which the end of today's range and the number of months
  // depend. For 2025/4/30 seen on 1 May 2025 the months differ by one, so the period has a monthly
  // range, though only a day has passed. A text that names no day gives undefined, and the card
  // disappears.
  const period = getBuyPeriod(namedDate ?? firstDate, language, new Date(useNow()));

  return (
    <View style={styles.form}>
      <Block label={value.selectAsset}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${value.choose_asset_title} ${firstCoin?.symbol ?? ''}`.trim()}
          onPress={() => onClickChangeCoin('first')}
          style={({ pressed }) => [
            styles.asset,
            { ...direction.row, borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.6 : 1 },
          ]}
        >
          {firstCoin && <CoinLogo size={28} logo={firstCoin.logo} coinColor={firstCoin.color} />}
          <Text
            size={15}
            weight="600"
            numberOfLines={1}
            style={[styles.symbol, { color: color.COLOR_TEXT_400, ...direction.align }]}
          >
            {firstCoin?.symbol}
          </Text>
          <Icons.Down width={18} height={18} stroke={color.COLOR_TEXT_200} />
        </Pressable>
      </Block>
      <Block label={value.investedValue}>
        <AmountField label={value.investedValue} keyText="first" field={bought} />
      </Block>
      <Block label={value.investDate}>
        <DatePicker
          key={firstDay.toString()}
          currentDate={firstDate}
          disableFutureDate
          onChangeDate={(date) => {
            // the fields tell of their first day by themselves
            if (namedDate || date !== firstDate) setNamedDate(date);
          }}
        />
      </Block>
      <Block label={value.DCAAmount}>
        <AmountField label={value.DCAAmount} keyText="second" field={monthly} />
      </Block>
      {period && (
        <CalculateInvestCard
          firstCoin={firstCoin}
          period={period}
          amountVol={bought.amount}
          amountBuyIndex={bought.unit}
          amountInvestVol={monthly.amount}
          amountInvestIndex={monthly.unit}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, gap: 18 },
  block: { gap: 8 },
  asset: {
    height: LayoutConstants.INPUT_HEIGHT,
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
  },
  symbol: { flex: 1 },
});
