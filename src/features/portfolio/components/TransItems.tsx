import { format } from 'date-fns-jalali/format';
import { faIR } from 'date-fns-jalali/locale/fa-IR';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { readTime } from '@/core/dates/dates';
import { useDirection } from '@/core/language/direction';
import { type Language, useTranlator } from '@/core/language/language';
import { roundChange } from '@/core/numbers/roundChange';
import { useTheme } from '@/core/theme/theme';
import { keepLastWords } from '@/core/utils/text';
import { calculatePercentChange } from '@/data/coins/ranges';
import type { Icon } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { fitSize } from '@/ui/text/fitSize';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { type Comparison, compareWithNow } from '../arithmetic';
import { figures } from '../figures';
import type { PortfoCoinModel, TransactionModel } from '../models';
import { getPortfolioTexts } from '../texts';

/** For a figure in the narrower column, beside the sign of its currency. */
const FIGURE_WIDTH = (LayoutConstants.WIDTH - 82) / 3 - 10;

type RowProps = { title: string; figure: Comparison; toman?: boolean };

/** A figure of the trade beside what it is now. */
const CustomTrans = ({ title, figure, toman }: RowProps) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  const direction = useDirection();
  const place = { justifyContent: isPersian ? 'flex-end' : 'flex-start' } as const;
  const write = toman ? figures.toman : figures.usd;
  const fontStep = useFontStep();
  const [now, past] = [write(figure.now), write(figure.past)];
  const longest = now.length > past.length ? now : past;
  const size = fitSize(longest, FIGURE_WIDTH, [12, 11, 10, 9], fontStep);
  const change = calculatePercentChange(figure.now, figure.past);
  return (
    <ReadAsOne style={[styles.row, direction.row, { borderColor: color.COLOR_BORDER_200 }]}>
      <Text size={12} numberOfLines={2} style={[styles.title, { color: color.COLOR_TEXT_200, ...direction.align }]}>
        {keepLastWords(title)}
      </Text>
      <View style={[styles.now, place]}>
        <Text size={size} toman={toman} numberOfLines={1} style={{ color: color.COLOR_TEXT_400 }}>
          {now}
        </Text>
        {change !== null && (
          <Text
            size={11}
            numberOfLines={1}
            style={{ color: roundChange(change) < 0 ? color.COLOR_CHART_DOWN : color.COLOR_CHART_UP }}
          >
            {figures.percent(change)}
          </Text>
        )}
      </View>
      <View style={[styles.past, place]}>
        <Text size={size} toman={toman} numberOfLines={1} style={{ color: color.COLOR_TEXT_400 }}>
          {past}
        </Text>
      </View>
    </ReadAsOne>
  );
};

const writeTime = (time: number, language: Language) => {
  if (Number.isNaN(time)) return '';
  if (language === 'fa') return format(time, 'HH:mm , dd MMMM yyyy', { locale: faIR });
  const date = new Date(time);
  const day = date.toLocaleDateString('en-US', { month: 'short', day: '2-digit', year: 'numeric' });
  return `${day} , ${date.toLocaleTimeString('en-GB', { hour: '2-digit', minute: '2-digit' })}`;
};

type ButtonProps = { icon: Icon; label: string; onPress: () => void };

const CardButton = ({ icon: Mark, label, onPress }: ButtonProps) => {
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { opacity: pressed ? 0.6 : 1 }]}
    >
      <Mark width={20} height={20} stroke={color.COLOR_TEXT_300} />
    </Pressable>
  );
};

type Props = {
  trans: TransactionModel;
  /** The asset as it stands today. */
  item: PortfoCoinModel;
  onPressEdit: (trans: TransactionModel) => void;
  onPressDelete: (trans: TransactionModel) => void;
};

/** A purchase or a sale. Drawn again only when it or its asset changes. */
export const TransItems = memo(({ trans, item, onPressEdit, onPressDelete }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const texts = getPortfolioTexts(language);
  const isBuy = trans.type === 'buy';
  const isPersian = language === 'fa';
  const comparison = compareWithNow(trans, item);
  const label = { color: color.COLOR_TEXT_200, ...direction.align };
  return (
    <View style={[styles.card, { borderColor: color.COLOR_BORDER_200 }]}>
      <View style={[styles.top, direction.row]}>
        <View style={[styles.what, direction.column]}>
          <Text
            weight="medium"
            numberOfLines={2}
            style={{ color: isBuy ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN }}
          >
            {`${isBuy ? 'Buy' : 'Sell'} (${figures.shownAmount(trans.amount)} ${item.symbol})`}
          </Text>
          <Text size={12} farsiNum={isPersian} style={label}>
            {writeTime(readTime(trans.time || trans.created_at), language)}
          </Text>
        </View>
        <CardButton icon={Icons.Edit} label={value.edit_transaction} onPress={() => onPressEdit(trans)} />
        <CardButton icon={Icons.Delete} label={value.delete_trans_title} onPress={() => onPressDelete(trans)} />
      </View>
      <View style={[styles.columns, direction.row, { backgroundColor: color.COLOR_SURFACE_200 }]}>
        <Text size={11} style={[styles.title, label]}>
          {value.subject}
        </Text>
        <Text size={11} style={[styles.now, label]}>
          {value.now}
        </Text>
        <Text size={11} style={[styles.past, label]}>
          {isBuy ? value.buy_date : value.sell_date}
        </Text>
      </View>
      <CustomTrans title={value.price_dollar} figure={comparison.price} />
      {isPersian && <CustomTrans toman title={texts.tomanPrice} figure={comparison.tomanPrice} />}
      <CustomTrans title={value.total_dollar} figure={comparison.total} />
      {isPersian && <CustomTrans toman title={texts.tomanTotal} figure={comparison.tomanTotal} />}
      {isPersian && <CustomTrans toman title={texts.tetherRate} figure={comparison.dollar} />}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginBottom: 12, borderWidth: 1, borderRadius: 12, overflow: 'hidden' },
  top: { alignItems: 'center', paddingHorizontal: 12, paddingVertical: 8 },
  what: { flex: 1, minWidth: 0, gap: 4 },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  columns: { alignItems: 'center', gap: 8, height: 28, paddingHorizontal: 12 },
  row: {
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  title: { flex: 1 },
  // on narrow phones the change goes below a long amount
  now: { flex: 2, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  past: { flex: 1.5, flexDirection: 'row' },
});
