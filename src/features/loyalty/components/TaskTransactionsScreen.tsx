import { StyleSheet, View } from 'react-native';

import { _calculateTime } from '@/core/dates/dates';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { LongList } from '@/ui/layout/LongList';
import { Skeleton } from '@/ui/loading/Skeleton';
import { usePagedList } from '@/ui/states/usePagedList';
import { Text } from '@/ui/text/Text';

import type { LoyaltyTaskTransactionModel } from '../models';
import { useLoyaltyTaskTransactionsQuery } from '../queries';
import { HistoryEmpty } from './HistoryEmpty';

const ROW_HEIGHT = 56;

const TaskTransactionItem = ({ taskTransaction }: { taskTransaction: LoyaltyTaskTransactionModel }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  const isPersian = language === 'fa';
  return (
    <View style={[styles.row, direction.row, { borderColor: color.COLOR_BORDER_200 }]}>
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
        {`\u2066+${taskTransaction.points}\u2069`}
      </Text>
    </View>
  );
};

/** The coins that were earned. */
export const TaskTransactionsScreen = () => {
  const { value } = useTranlator();
  const query = useLoyaltyTaskTransactionsQuery();
  const rows = query.data ?? [];
  const empty = <HistoryEmpty text={value.loyalty_task_transactions_empty} />;
  const list = usePagedList({
    query,
    length: rows.length,
    placeholder: <Skeleton height={ROW_HEIGHT - 8} borderRadius={8} style={{ marginBottom: 8 }} />,
    placeholderHeight: ROW_HEIGHT,
    errorText: value.home_market_list_error,
    whenEmpty: empty,
  });
  if (!query.isEnabled) return empty;
  return (
    <LongList
      {...list}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <TaskTransactionItem taskTransaction={item} />}
      contentContainerStyle={{ paddingInline: 20, paddingTop: 16 }}
    />
  );
};

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT - 8,
    marginBottom: 8,
    paddingHorizontal: 12,
    gap: 8,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  title: { flex: 1, minWidth: 0 },
});
