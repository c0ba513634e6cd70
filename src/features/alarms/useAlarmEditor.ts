import { type RouteProp, StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { STALE } from '@/data/cache/freshness';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';
import { useTellDone } from '@/ui/toast/useTellDone';

import { describeAlarm } from './describeAlarm';
import { readAlarmCoin } from './models';
import { useCreateAlarmMutation, useDeleteAlarmMutation, useEditAlarmMutation } from './mutations';
import {
  type AlarmChoice,
  changeChoice,
  getCurrentValue,
  getMetric,
  keepTarget,
  openTarget,
  readTarget,
  renewProposal,
  typeTarget,
} from './target';
import { useAlarmCoin } from './useAlarmCoin';

const REPEATS = 30;
const SUCCESS_SHOWN_MS = 1000;

/** Everything that the alarm editor holds and does. */
export const useAlarmEditor = () => {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<Routes, 'AddAlarms'>>();
  const isFocused = useIsFocused();
  const { value, language } = useTranlator();
  const toast = useToast();
  const handleError = useErrorHandler();
  const tellDone = useTellDone();
  const createAlarm = useCreateAlarmMutation();
  const editAlarm = useEditAlarmMutation();
  const deleteAlarm = useDeleteAlarmMutation();

  const alarm = params?.item;
  const [opened] = useState(() => alarm?.coin ?? readAlarmCoin(params?.coinItem));
  const { coin, confirmedAt, getConfirmed } = useAlarmCoin({ opened, alarmId: alarm?.id, isFocused });
  const [target, setTarget] = useState(() => openTarget({ alarm, coin }));
  const [lastConfirmedAt, setLastConfirmedAt] = useState(0);
  if (confirmedAt !== lastConfirmedAt) {
    setLastConfirmedAt(confirmedAt);
    // the first answer, and the first one after the app was left, find an old price proposed
    if (confirmedAt - lastConfirmedAt > STALE.MINUTES.ONE) setTarget(renewProposal(target, { alarm, coin }));
  }
  const [repeats, setRepeats] = useState(alarm?.repetition === REPEATS);
  const [isSaving, setIsSaving] = useState(false);
  const [done, setDone] = useState<'saved' | 'deleted'>();
  const isDone = done !== undefined;

  // the message is read, then the editor leaves, and with it the picker that led to a new alarm
  useLeaveWhenDone(
    isDone,
    () => navigation.dispatch(StackActions.pop(alarm || params?.goBack ? 1 : 2)),
    done === 'saved' ? SUCCESS_SHOWN_MS : 0,
  );

  const save = async () => {
    const targetValue = readTarget(target);
    if (targetValue === undefined) {
      const message = target.mode === 'percent' ? value.alarm_inter_percent : value.alarm_inter_price;
      toast({ type: 'warning', message });
      return;
    }
    if (!coin || isDone) return;
    const { id: asset, name } = coin;
    // what is read here is what will be sent
    setTarget(keepTarget);
    setIsSaving(true);
    try {
      const baseValue = getCurrentValue(target, await getConfirmed());
      const repetition = repeats ? REPEATS : 0;
      const body = { asset, metric: getMetric(target), baseValue, targetValue, repetition, name };
      await (alarm ? editAlarm.mutateAsync({ id: alarm.id, body }) : createAlarm.mutateAsync(body));
    } catch (failure) {
      handleError(failure, { subject: describeAlarm(coin, language) });
      return;
    } finally {
      setIsSaving(false);
    }
    setDone('saved');
    // by now another coin's editor may be open
    const message = alarm ? value.alarm_edited : value.alarm_created;
    toast({ type: 'success', message: `${message}: ${getLocalizedLabel(coin, language)}` });
  };

  const remove = async () => {
    if (!alarm || isDone) return;
    try {
      await deleteAlarm.mutateAsync(alarm.id);
    } catch (failure) {
      handleError(failure, { subject: describeAlarm(coin, language), task: 'deleted' });
      return;
    }
    setDone('deleted');
    tellDone(describeAlarm(coin, language), 'deleted');
  };

  return {
    isNew: !alarm,
    coin,
    target,
    choose: (change: Partial<AlarmChoice>) => setTarget((former) => changeChoice(former, change, { alarm, coin })),
    type: (text: string) => setTarget((former) => typeTarget(former, text)),
    /** Somebody is about to change the target: no other is proposed any more. */
    keep: () => setTarget(keepTarget),
    repeats,
    toggleRepeats: () => setRepeats((former) => !former),
    save,
    isSaving,
    isDone,
    remove,
    isRemoving: deleteAlarm.isPending,
  };
};

export type AlarmEditor = ReturnType<typeof useAlarmEditor>;
