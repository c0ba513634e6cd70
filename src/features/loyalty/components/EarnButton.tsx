/*
 * Shows one of three things at the foot of the earning page: a button that claims the chosen task,
 * a button for the daily check-in, or a countdown. The first that applies wins, in that order. A
 * clock that ticks each second drives both the countdown and the question whether today's check-in
 * is done.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AuthButton } from '@/ui/controls/AuthButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import type { LoyaltyUserModel } from '../models';
import { getTimeToTomorrow, hasCheckedInToday } from '../rules';

/**
 * Renders its component anew each second with the current time in milliseconds. The timer ends
 * when the component goes.
 */
const useSecondsClock = () => {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return now;
};

/**
 * What a button needs from a mutation: how to start it, and whether it is still running.
 */
type Action = { run: () => Promise<unknown>; isPending: boolean };

type Props = {
  account: LoyaltyUserModel;
  /** Claims the chosen task; absent while none is chosen. */
  claim?: Action;
  checkIn: Action;
};

/** Claims the chosen task, else checks in for the day, or tells how long it is until the next time. */
export const EarnButton = ({ account, claim, checkIn }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  // The clock is started before the early returns below, since hooks have to run in the same order
  // on each render.
  const now = useSecondsClock();

  if (claim) return <AuthButton title={value.claim_task} loading={claim.isPending} onPress={claim.run} />;
  // The ticking time is passed in, so the countdown can give way to the button when a new day
  // begins, without a new account from the server.
  if (!hasCheckedInToday(account, now)) {
    return <AuthButton title={value.earn_daily_five_coins} loading={checkIn.isPending} onPress={checkIn.run} />;
  }
  return (
    <ReadAsOne style={[styles.timer, direction.row, { borderColor: color.COLOR_PRIMARY }]}>
      <Text style={{ color: color.COLOR_TEXT_300 }}>{value.earn_tomorrow}</Text>
      <View style={styles.time}>
        <Icons.TimeQuarter width={18} height={18} stroke={color.COLOR_TEXT_300} />
        <Text farsiNum={language === 'fa'} style={{ color: color.COLOR_TEXT_400 }}>
          {getTimeToTomorrow(now)}
        </Text>
      </View>
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({
  timer: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: LayoutConstants.BORDER_RADIUS_BUTTON,
  },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
