/*
 * Runs the alarm hooks against a local backend, with chosen answers delayed, refused or cut off.
 * The cases cover a switch that shows before the server agrees, a creation whose answer is lost,
 * and a deletion that overlaps a list request. All tests share one signed-in session and one query
 * client. The cache is cleared after each test, but alarms stored in the backend are not, so
 * targets differ between tests.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { apiCreateAlarm, apiDeleteAlarm, apiGetAlarm, apiGetAlarms } from './api';
import { useCreateAlarmMutation, useDeleteAlarmMutation } from './mutations';
import { useAlarmListQuery } from './queries';
import { useSwitchAlarm } from './useSwitchAlarm';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
// Jest lifts this call above the imports, so modules that read the config already get the local
// settings. The factory requires its module itself because it cannot rely on an import.
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const path = '/app/api/v1/alert/advanced';

// The backend has to be running before signIn can get an answer.
beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
  await signIn();
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>{children}</LanguageProvider>
  </QueryClientProvider>
);

/**
 * Stores an alarm and mounts list, switch and deletion in one hook, so that they work on the same
 * cache. It returns once the list shows the alarm. find reads the latest render, so call it again
 * after each change.
 */
const open = async () => {
  const condition = { asset: 1, metric: 'price', baseValue: 1, targetValue: '2', repetition: 30, name: '' } as const;
  const alarm = (await apiCreateAlarm(condition, 'fa'))!;
  const { result, rerender } = await renderHook(
    ({ isShown }: { isShown: boolean }) => ({
      list: useAlarmListQuery(isShown),
      change: useSwitchAlarm(),
      remove: useDeleteAlarmMutation(),
    }),
    { wrapper, initialProps: { isShown: true } },
  );
  const find = () => result.current.list.alarms.find(({ id }) => id === alarm.id);
  await waitFor(() => expect(find()).toBeTruthy());
  return { alarm, result, rerender, find };
};

// The repetition of 30 must survive the switch, which sends the whole condition again and not just
// the status.
test('an alarm is off at once and for the server, and on again when that is refused', async () => {
  const { alarm, result, find } = await open();
  await act(async () => result.current.change(alarm, false));
  expect(find()?.status).toBe('disabled');
  await waitFor(async () => expect(await apiGetAlarm(alarm.id)).toMatchObject({ status: 'disabled', repetition: 30 }));

  // The delay of 100 ms leaves time to see the alarm as enabled before the refusal turns it back.
  await switchBackend('answers', { method: 'PATCH', path: `${path}/${alarm.id}`, status: 400, delay: 100 });
  await act(async () => result.current.change(find()!, true));
  expect(find()?.status).toBe('enabled');
  await waitFor(() => expect(find()?.status).toBe('disabled'));
});

// Each row changes the stored alarm, not the wanted one. The target is 700, so a base of 1 makes a
// rise and a base of 900 a fall.
test.each([
  ['the same', {}, true],
  ['one that waits for a fall', { baseValue: 900 }, false],
  ['one that rings once', { repetition: 0 }, false],
])('after a lost answer the alarm counts as created when there is %s', async (_case, changes, isThere) => {
  const wanted = { asset: 1, metric: 'price', baseValue: 1, targetValue: '700', repetition: 30, name: '' } as const;
  const held = await apiCreateAlarm({ ...wanted, ...changes }, 'fa');
  const { result } = await renderHook(useCreateAlarmMutation, { wrapper });
  // No id can come from this answer, so the expected one has to come from the search among stored
  // alarms.
  await switchBackend('answers', { method: 'POST', path, status: 503 });
  const created = await act(() => result.current.mutateAsync(wanted).catch(() => undefined));
  expect(created?.id).toBe(isThere ? held?.id : undefined);
  // The next case has the same target and must not find this alarm.
  await apiDeleteAlarm(held!.id);
});

// The first try rises from 1 to 800; the second has a base of 900 and would be a fall. A single
// alarm with 'asc' at the end shows that the second press took up the stored one and added none.
test('an alarm whose answer got lost is not stored again when the price has crossed its target', async () => {
  const wanted = { asset: 1, metric: 'price', baseValue: 1, targetValue: '800', repetition: 0, name: '' } as const;
  const { result } = await renderHook(useCreateAlarmMutation, { wrapper });
  await switchBackend('answers', { method: 'POST', path, cut: 'after' });
  // Three refusals, as the search asks for three pages.
  await switchBackend('answers', { method: 'GET', path, status: 503, times: 3 });
  await act(() => expect(result.current.mutateAsync(wanted)).rejects.toThrow(UnknownOutcome));
  // the pages are asked for at once: the last ones may still be refused
  await waitFor(() => apiGetAlarms(1));
  await act(() => result.current.mutateAsync({ ...wanted, baseValue: 900 }));
  const held = (await apiGetAlarms(1)).filter(({ target_value: target }) => Number(target) === 800);
  expect(held).toMatchObject([{ triggerMode: 'asc' }]);
});

test('a deleted alarm does not come back with a list that was on its way', async () => {
  const { alarm, result, rerender, find } = await open();
  const body = { status: 'success', data: [{ ...alarm, target_value: 3 }] };
  // The late answer still holds the alarm, with a target of 3 in place of 2, and takes 300 ms.
  await switchBackend('answers', { method: 'GET', path, query: { page: '1' }, delay: 300, body });
  // void keeps act from waiting for the refetch, which must still be under way when the alarm is
  // deleted.
  await act(async () => void result.current.list.refetch());
  // the editor covers the list
  await rerender({ isShown: false });
  await act(() => result.current.remove.mutateAsync(alarm.id));
  expect(find()).toBeUndefined();
  // 400 ms outlast the delayed answer, so the second look comes after the time at which it could
  // have brought the alarm back.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(find()).toBeUndefined();
});
