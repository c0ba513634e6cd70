import { StyleSheet } from 'react-native';

import { _calculateTime } from '@/core/dates/dates';
import { useDirection } from '@/core/language/direction';
import { keepOrder } from '@/core/language/keepOrder';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import type { LoyaltyTaskTransactionModel } from '../models';
import { useLoyaltyTaskTransactionsQuery } from '../queries';
import { HistoryList } from './HistoryList';

const ROW_HEIGHT = 48;

const TaskTransactionItem = ({ taskTransaction }: { taskTransaction: LoyaltyTaskTransactionModel }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  const isPersian = language === 'fa';
  return (
    <ReadAsOne style={[styles.row, direction.row, { borderColor: color.COLOR_BORDER_200 }]}>
      <Icons.Loyalty width={22} height={22} stroke={color.COLOR_PRIMARY} />
      <Text
        numberOfLines={1}
        farsiNum={isPersian}
        style={[styles.title, direction.align, { color: color.COLOR_TEXT_400 }]}
      >
        {taskTransaction.title}
      </Text>
      <Text size={10} farsiNum={isPersian} style={{ color: color.COLOR_TEXT_300 }}>
        {_calculateTime(taskTransaction.created_at, language)}
      </Text>
      <Text farsiNum={isPersian} weight="500" style={{ color: color.COLOR_PRIMARY }}>
        {keepOrder(`+${taskTransaction.points}`)}
      </Text>
    </ReadAsOne>
  );
};

/** The coins that were earned. */
export const TaskTransactionsScreen = () => {
  const { value } = useTranlator();
  return (
    <HistoryList
      query={useLoyaltyTaskTransactionsQuery()}
      keyExtractor={({ id }) => String(id)}
      renderRow={(taskTransaction) => <TaskTransactionItem taskTransaction={taskTransaction} />}
      rowHeight={ROW_HEIGHT}
      emptyText={value.loyalty_task_transactions_empty}
    />
  );
};

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    paddingHorizontal: 12,
    gap: 8,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  title: { flex: 1, minWidth: 0 },
});
