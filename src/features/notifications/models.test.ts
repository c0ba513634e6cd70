import { parseNotificationPage, readAssets } from './models';
import { notificationText } from './text';

const alert = {
  id: '7',
  title: 'BTC',
  type: 'price_alert',
  payload: { asset_id: '1', metric: 'price', target_value: '60000' },
};

test('spoilt notifications cost only themselves, spoilt fields only what they tell', () => {
  const spoilt = { id: 8, title: 'Hi', body: {}, type: [], deepLink: 5, createdAt: {}, readAt: {}, payload: 'none' };
  const data = [alert, null, 'Hi', [], { id: {}, title: 'Hi' }, { id: 9, title: null }, spoilt];
  const { items, count, rawLength } = parseNotificationPage({ data, meta: { count: '40' } }, 0);
  expect({ count, rawLength }).toEqual({ count: 40, rawLength: 7 });
  expect(items).toMatchObject([
    { id: '7', payload: { asset_id: 1 } },
    { id: 8, readAt: '', createdAt: undefined },
  ]);
  expect(items.map((item) => notificationText(item, 'en').title)).toEqual(['Price alert BTC', 'Hi']);
});

test.each([
  ['a list', [null, { name: 'No id' }, { id: '1', name: 'Bitcoin', logo: {} }]],
  ['a record', { 1: { name: 'Bitcoin' }, 2: null, none: {} }],
])('finds the coin of an alert in %s', (_form, data) => {
  expect(readAssets(data).get(1)).toMatchObject({ id: 1, name: 'Bitcoin', logo: '' });
});
