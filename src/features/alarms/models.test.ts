/*
 * Runs a complete alarm through readAlarm by way of findMisread and expects an empty list of
 * faults.
 */
import { findMisread } from '@/data/testing/spoilt';

import { readAlarm } from './models';

/**
 * The id and a known metric are essential: without either, readAlarm gives undefined.
 */
const alarm = {
  id: 700,
  coin: { id: 1, symbol: 'BTC', name: 'Bitcoin', fa_name: 'بیت‌کوین', logo: 'bitcoin.png', usd: 65_000, toman: 4e9 },
  metric: 'price',
  base_value: 64_000,
  target_value: 70_000,
  status: 'enabled',
  repetition: 30,
  triggerMode: 'asc',
  created_at: '2026-12-01 10:00:00',
};

test('a spoilt alarm is read without its faults', () => {
  expect(findMisread(readAlarm, alarm)).toEqual([]);
});
