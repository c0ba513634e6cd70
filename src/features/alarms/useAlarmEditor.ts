import { type RouteProp, StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useTranlator } from '@/core/language/language';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { readAlarmCoin } from './models';
import { useCreateAlarmMutation, useDeleteAlarmMutation, useEditAlarmMutation } from './mutations';
import {
  type AlarmChoice,
  changeChoice,
  getCurrentValue,
  getMetric,
  openTarget,
  readTarget,
  typeTarget,
} from './target';
import { useLiveCoin } from './useLiveCoin';

const REPEATS = 30;
const SUCCESS_SHOWN_MS = 1000;

/** Everything that the alarm editor holds and does. */
export const useAlarmEditor = () => {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<Routes, 'AddAlarms'>>();
  const isFocused = useIsFocused();
  const { value } = useTranlator();
  const toast = useToast();
  const handleError = useErrorHandler();
  const createAlarm = useCreateAlarmMutation();
  const editAlarm = useEditAlarmMutation();
  const deleteAlarm = useDeleteAlarmMutation();

  const alarm = params?.item;
  const [opened] = useState(() => alarm?.coin ?? readAlarmCoin(params?.coinItem));
  const { coin, handlePriceUpdate } = useLiveCoin({ opened, alarmId: alarm?.id, isFocused });
  const [target, setTarget] = useState(() => openTarget({ alarm, coin }));
  const [repeats, setRepeats] = useState(alarm?.repetition === REPEATS);
  const [isSaved, setIsSaved] = useState(false);

  // the message is read, then the editor leaves, and with it the picker that led to a new alarm
  const pages = alarm || params?.goBack ? 1 : 2;
  useEffect(() => {
    if (!isSaved || !isFocused) return undefined;
    const timer = setTimeout(() => navigation.dispatch(StackActions.pop(pages)), SUCCESS_SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isSaved, isFocused, navigation, pages]);

  const save = async () => {
    const targetValue = readTarget(target);
    if (targetValue === undefined) {
      const message = target.mode === 'percent' ? value.alarm_inter_percent : value.alarm_inter_price;
      toast({ type: 'warning', message });
      return;
    }
    if (!coin || isSaved) return;
    const body = {
      asset: coin.id,
      metric: getMetric(target),
      baseValue: getCurrentValue(target, coin),
      targetValue,
      repetition: repeats ? REPEATS : 0,
      name: coin.name,
    };
    try {
      await (alarm ? editAlarm.mutateAsync({ id: alarm.id, body }) : createAlarm.mutateAsync(body));
    } catch (failure) {
      handleError(failure);
      return;
    }
    setIsSaved(true);
    toast({ type: 'success', message: alarm ? value.alarm_edited : value.alarm_created });
  };

  const remove = async () => {
    if (!alarm) return;
    try {
      await deleteAlarm.mutateAsync(alarm.id);
    } catch (failure) {
      handleError(failure);
      return;
    }
    if (navigation.isFocused()) navigation.goBack();
  };

  return {
    isNew: !alarm,
    coin,
    handlePriceUpdate,
    isFocused,
    target,
    choose: (change: Partial<AlarmChoice>) => setTarget((former) => changeChoice(former, change, { alarm, coin })),
    type: (text: string) => setTarget((former) => typeTarget(former, text)),
    repeats,
    toggleRepeats: () => setRepeats((former) => !former),
    save,
    isSaving: createAlarm.isPending || editAlarm.isPending,
    isSaved,
    remove,
    isRemoving: deleteAlarm.isPending,
  };
};

export type AlarmEditor = ReturnType<typeof useAlarmEditor>;
