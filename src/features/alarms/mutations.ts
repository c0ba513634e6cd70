import { useMutation } from '@tanstack/react-query';

import { useTranlator } from '@/core/language/language';

import { type AlarmBody, apiCreateAlarm, apiDeleteAlarm, apiEditAlarm, apiSwitchAlarm } from './api';
import type { PriceAlarm } from './models';
import { patchAlarms } from './queries';

/** Stands in every page for what the change makes of the alarm. */
const patchAlarm = (id: number, change: (alarm: PriceAlarm) => PriceAlarm[]) =>
  patchAlarms((pages) => pages.map((page) => page.flatMap((alarm) => (alarm.id === id ? change(alarm) : [alarm]))));

// the list asks anew whenever it comes into view, so a reply without a record needs nothing more

export const useCreateAlarmMutation = () => {
  const { language } = useTranlator();
  return useMutation({
    mutationFn: (body: AlarmBody) => apiCreateAlarm(body, language),
    onSuccess: (created) => {
      if (created) patchAlarms((pages) => [...pages.slice(0, -1), [...(pages.at(-1) ?? []), created]]);
    },
  });
};

export const useEditAlarmMutation = () => {
  const { language } = useTranlator();
  return useMutation({
    mutationFn: ({ id, body }: { id: number; body: AlarmBody }) => apiEditAlarm(id, body, language),
    onSuccess: (edited) => {
      if (edited) patchAlarm(edited.id, () => [edited]);
    },
  });
};

export const useDeleteAlarmMutation = () =>
  useMutation({
    mutationFn: apiDeleteAlarm,
    onSuccess: (_reply, id) => patchAlarm(id, () => []),
  });

export const useToggleAlarmStatusMutation = (alarm: PriceAlarm) => {
  const { language } = useTranlator();
  return useMutation({
    mutationFn: (status: PriceAlarm['status']) => apiSwitchAlarm(alarm, status, language),
    onSuccess: (_reply, status) => patchAlarm(alarm.id, (former) => [{ ...former, status }]),
  });
};
