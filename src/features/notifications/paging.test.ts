import { type NotificationPage, parseNotificationPage } from './models';
import { mergeNotifications, nextNotificationOffset } from './paging';

const page = (ids: (string | number | null)[], offset = 0, count = 100): NotificationPage =>
  parseNotificationPage({ data: ids.map((id) => id && { id, title: 'a' }), meta: { count } }, offset);

it.each<[string, NotificationPage, number | undefined]>([
  ['behind the entries that it had to drop', page([1, null, ' ', 2]), 4],
  ['at the end', page([1, 2], 0, 2), undefined],
  ['after a later page', page([2, 3], 2), 4],
])('finds the next page %s', (_where, last, offset) => {
  expect(nextNotificationOffset(last)).toBe(offset);
});

it('shows a notification once', () => {
  expect(mergeNotifications([page([1, 7]), page(['7', 8], 2)]).map(({ id }) => id)).toEqual([1, 7, 8]);
});

it.each([{ data: null, meta: { count: 1 } }, { data: [] }, { data: [], meta: { count: 1.5 } }])(
  'refuses %j',
  (body) => {
    expect(() => parseNotificationPage(body, 0)).toThrow('Invalid notification');
  },
);
