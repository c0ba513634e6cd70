/*
 * Creates, edits, deletes and switches alarms, and writes the outcome of the first three into the
 * cached list pages. Edits and deletions use retryOnce. A creation has no such setting: it goes
 * through createOnce with a search for an alarm that an earlier press may have stored, compared by
 * the text that describe builds.
 */
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

import { type Language, useTranlator } from '@/core/language/language';
import { createRecordChange } from '@/data/changes/recordChange';
import { createOnce } from '@/data/publishing/lostAnswer';
import { retryOnce } from '@/data/requests/errors';

import {
  type AlarmBody,
  apiCreateAlarm,
  apiDeleteAlarm,
  apiEditAlarm,
  apiGetAlarm,
  apiGetAlarms,
  apiSwitchAlarm,
  type Condition,
  type SwitchedAlarm,
} from './api';
import { isPercentMetric, type PriceAlarm } from './models';
import { patchAlarms } from './queries';

/** Stands in every page for what the change makes of the alarm. */
const patchAlarm = (id: number, change: (alarm: PriceAlarm) => PriceAlarm[]) =>
  patchAlarms((pages) => pages.map((page) => page.flatMap((alarm) => (alarm.id === id ? change(alarm) : [alarm]))));

// the list asks anew whenever it comes into view, so a reply without a record needs nothing more

type Watched = Pick<Condition, 'asset' | 'metric' | 'targetValue' | 'repetition'> & { isRise: boolean };

/**
 * Two alarms with the same text count as the same one. Number makes '700' and 700 equal: asset 1,
 * a price of '700', repetition 30 and a rise give [1,"price",700,30,true].
 */
const describe = ({ asset, metric, targetValue, repetition, isRise }: Watched) =>
  // a percentage says by its sign which way it goes
  JSON.stringify([asset, metric, Number(targetValue), repetition, isPercentMetric(metric) || isRise]);

/** As many pages as a user can fill. */
const PAGES = [1, 2, 3];

/**
 * A target equal to the base counts as a rise. Without a base the comparison is false, which does
 * not matter for percentages, where describe puts true anyway.
 */
const describeNew = (body: AlarmBody) =>
  describe({ ...body, isRise: Number(body.targetValue) >= Number(body.baseValue) });

/** The price may have crossed the target since the first press, which may have stored the alarm. */
const createAlarm = (body: AlarmBody, first: AlarmBody, language: Language) => {
  // With a target of 800, a first base of 1 and a later one of 900, the two texts end in true and
  // false, and a stored alarm of either kind is accepted.
  const wanted = [describeNew(first), describeNew(body)];
  return createOnce({
    name: `alarm ${wanted[0]}`,
    create: () => apiCreateAlarm(body, language),
    find: async () => {
      // One refused page fails the whole search, so no alarm is taken for missing on the strength
      // of a partial list.
      const pages = await Promise.all(PAGES.map((page) => apiGetAlarms(page)));
      return pages.flat().findLast(({ coin, metric, target_value: targetValue, repetition, status, triggerMode }) => {
        const watched = { asset: coin?.id, metric, targetValue, repetition, isRise: triggerMode === 'asc' };
        return status === 'enabled' && wanted.includes(describe(watched));
      });
    },
  });
};

export const useCreateAlarmMutation = () => {
  const { language } = useTranlator();
  // Holds the first body for each target as long as the hook is mounted, without causing a render.
  const firstTries = useRef(new Map<string, AlarmBody>());
  return useMutation({
    mutationFn: (body: AlarmBody) => {
      // The direction is fixed to true here, so a second press finds the first body even if the
      // price has crossed the target in between.
      const target = describe({ ...body, isRise: true });
      const first = firstTries.current.get(target) ?? body;
      firstTries.current.set(target, first);
      return createAlarm(body, first, language);
    },
    // The new alarm goes to the end of the last page; an empty list of pages becomes one page. A
    // reply that could not be read changes nothing.
    onSuccess: (created) =>
      created && patchAlarms((pages) => [...pages.slice(0, -1), [...(pages.at(-1) ?? []), created]]),
  });
};

export const useEditAlarmMutation = () => {
  const { language } = useTranlator();
  return useMutation({
    mutationFn: ({ id, body }: { id: number; body: AlarmBody }) => apiEditAlarm(id, body, language),
    retry: retryOnce,
    onSuccess: (edited) => edited && patchAlarm(edited.id, () => [edited]),
  });
};

export const useDeleteAlarmMutation = () =>
  useMutation({
    mutationFn: apiDeleteAlarm,
    retry: retryOnce,
    // The empty array makes flatMap drop the alarm from its page.
    onSuccess: (_reply, id) => patchAlarm(id, () => []),
  });

export const changeAlarmStatus = createRecordChange<SwitchedAlarm, PriceAlarm['status']>({
  name: 'alarm status',
  // An alarm that has another id, lacks metric or status, or already has the wished status is
  // returned as the same object.
  show: (alarm: Partial<PriceAlarm>, { id }, status) =>
    alarm.id === id && alarm.metric && alarm.status && alarm.status !== status ? { ...alarm, status } : alarm,
  send: apiSwitchAlarm,
  // An alarm that cannot be read has no status to report, so this throws instead of passing
  // undefined on as one.
  ask: async ({ id }) => {
    const alarm = await apiGetAlarm(id);
    if (!alarm) throw new Error('The alarm is gone');
    return alarm.status;
  },
});
