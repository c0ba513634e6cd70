import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';

import { apiGetDominanceAltSeason } from './api';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
afterAll(stopBackend);

test('a season outside the scale is none', async () => {
  const path = '/app/api/v1/pub/market/altcoin-season';
  await switchBackend('answers', { method: 'GET', path, body: { status: 'success', data: { value: 120 } } });
  expect(await apiGetDominanceAltSeason()).toBeNull();
  expect(await apiGetDominanceAltSeason()).toBeGreaterThanOrEqual(0);
});
