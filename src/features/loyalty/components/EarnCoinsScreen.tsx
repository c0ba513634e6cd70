/*
 * Brings together the account, the tasks and the two ways to earn coins. Both queries feed the
 * page: the account gives the streaks, and its longest streak decides with each task's own state
 * what can be claimed. A tap on a task stores its id, from which the chosen task is looked up
 * again on each render and handed to the button below. Check-in and claim run through one wrapper
 * that asks for a sign-in first and reports failures.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { agree } from '@/core/language/agree';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { keepLastWords } from '@/core/utils/text';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import { Loading } from '@/ui/loading/Loading';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { Empty } from '@/ui/states/Empty';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { LoyaltyTaskModel } from '../models';
import { useClaimLoyaltyCheckInMutation, useClaimLoyaltyTaskMutation } from '../mutations';
import { useLoyaltyTasksQuery, useLoyaltyUserQuery } from '../queries';
import { isClaimable } from '../rules';
import { getLoyaltyTexts } from '../texts';
import { EarnButton } from './EarnButton';
import { TaskItem } from './TaskItem';

/**
 * One streak with its number of days. The number is drawn apart from its word, so that it can be
 * larger and have Persian digits, while the word is chosen to agree with it.
 */
const Streak = ({ title, days }: { title: string; days: number }) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  return (
    <ReadAsOne style={[styles.streak, { backgroundColor: color.COLOR_SURFACE_200 }, direction.column]}>
      <Text size={12} style={{ color: color.COLOR_TEXT_300 }}>
        {title}
      </Text>
      <View style={[styles.days, direction.row]}>
        <Text size={18} weight="bold" farsiNum={language === 'fa'} style={{ color: color.COLOR_TEXT_400 }}>
          {days}
        </Text>
        <Text size={12} style={{ color: color.COLOR_TEXT_400 }}>
          {agree(days, value.streak)}
        </Text>
      </View>
    </ReadAsOne>
  );
};

/** Where coins are earned: the daily check-in and the tasks that a long streak opens. */
export const EarnCoinsScreen = () => {
  const requireSignIn = useRequireSignIn();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const toast = useToast();
  const handleError = useErrorHandler();
  const user = useLoyaltyUserQuery();
  const tasks = useLoyaltyTasksQuery();
  // Only the tasks are refreshed here when the page is in focus; the account is fetched again by a
  // pull or by the retry below.
  useRefreshStaleQuery(useIsFocused(), tasks);
  const checkIn = useClaimLoyaltyCheckInMutation();
  const claim = useClaimLoyaltyTaskMutation();
  // Only the id is kept, not the task, so a refreshed list cannot leave an outdated copy chosen.
  const [selectedId, setSelectedId] = useState<number>();
  // Waits until both have ended, and one that fails does not cut the other short. For a query that
  // is not enabled the first entry is just false, which counts as settled.
  const pull = usePullRefresh(() => Promise.allSettled([user.isEnabled && user.refetch(), tasks.refetch()]));

  const account = user.data;
  // Without an account the streak counts as 0, which keeps the checks below free of undefined.
  const longestStreak = account?.longest_streak ?? 0;
  // a task that a refresh shows as claimed, over or gone is no longer chosen
  const selected = tasks.data?.find((task) => task.id === selectedId && isClaimable(task, longestStreak));

  // Builds a press handler around an action. Without a sign-in the action does not start; if it
  // throws, its remaining steps are skipped and the error handler gets the failure, so the button
  // never receives a rejected promise from the action.
  const whenSignedIn = (run: () => Promise<unknown>) => async () => {
    if (!requireSignIn()) return;
    try {
      await run();
    } catch (failure) {
      handleError(failure);
    }
  };
  // The toast comes after the awaited check-in, so a failed one is not reported as a success.
  const runCheckIn = whenSignedIn(async () => {
    await checkIn.mutateAsync();
    toast({ type: 'success', message: getLoyaltyTexts(language).checkedIn });
  });
  // Binds the handler to the task that was chosen when the button was rendered, even if the choice
  // changes while the claim is running.
  const claimTask = (task: LoyaltyTaskModel) =>
    whenSignedIn(async () => {
      await claim.mutateAsync(task);
      // The choice is dropped only after a successful claim. After a failure the task stays chosen
      // and can be claimed again with one press.
      setSelectedId(undefined);
    });

  const renderTasks = () => {
    // A failed refresh keeps the tasks that are already there; only a failure with nothing to show
    // takes their place.
    if (tasks.isError && !tasks.data) {
      return (
        <View style={styles.failure}>
          <Empty onlyShowBtn tryAgain={() => void tasks.refetch()} />
        </View>
      );
    }
    // Expired tasks are left out, while tasks that cannot be claimed for another reason stay in
    // the list. A second tap on the chosen task clears the choice: with 7 chosen, tapping 7 gives
    // undefined and tapping 9 gives 9.
    return tasks.data?.map(
      (task) =>
        !task.is_expired && (
          <TaskItem
            key={task.id}
            task={task}
            longestStreak={longestStreak}
            isSelected={task.id === selected?.id}
            onToggle={({ id }) => setSelectedId((former) => (former === id ? undefined : id))}
          />
        ),
    );
  };

  if (tasks.isPending || user.isPending) return <Loading />;
  // The button and the streaks cannot do without an account, so its absence takes the whole page.
  // Failed tasks take only their own place, and the check-in stays within reach.
  if (!account) return <Empty showIcon description={value.server_error} tryAgain={() => void user.refetch()} />;
  // The button stands outside the scroll view, so it remains in sight however long the list of
  // tasks is.
  return (
    <View style={styles.page}>
      <ScrollView refreshControl={<PullRefreshControl {...pull} />} contentContainerStyle={styles.content}>
        <Text size={22} weight="bold" style={[direction.text, { color: color.COLOR_TEXT_400 }]}>
          {value.my_coins}
        </Text>
        <Text size={12} style={[styles.description, direction.text, { color: color.COLOR_TEXT_300 }]}>
          {keepLastWords(value.earn_coins_description)}
        </Text>
        <View style={[styles.streaks, direction.row]}>
          <Streak title={value.current_record} days={account.current_streak} />
          <Streak title={value.your_record} days={longestStreak} />
        </View>
        <View style={[styles.tasks, direction.row]}>{renderTasks()}</View>
      </ScrollView>
      <View style={styles.button}>
        <EarnButton
          account={account}
          claim={selected && { run: claimTask(selected), isPending: claim.isPending }}
          checkIn={{ run: runCheckIn, isPending: checkIn.isPending }}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 20, paddingVertical: 20 },
  description: { marginTop: 8, lineHeight: 20 },
  streaks: { gap: 8, marginVertical: 16 },
  streak: { flex: 1, gap: 4, padding: 12, borderRadius: 8 },
  days: { alignItems: 'baseline', gap: 4 },
  tasks: { flexWrap: 'wrap', minHeight: 100, marginHorizontal: -4 },
  // the button brings the page's inset
  failure: { flex: 1, marginHorizontal: -16 },
  button: { paddingHorizontal: 20, paddingVertical: 12 },
});
