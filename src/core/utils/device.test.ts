import { config } from '@/core/config';
import { device } from '@/platform/device';

import { getDownloadLink, isLowEndDevice } from './device';

jest.mock('@/core/config', () => ({ config: { shortLinkHost: 'https://go.example', storeFlavour: '' } }));

test.each([
  ['bazaar', 'https://go.example/bazaar'],
  ['googleplay', 'https://go.example/googleplay'],
  ['direct', 'https://go.example/app'],
])('the %s build is downloaded from %s', (flavour, link) => {
  config.storeFlavour = flavour;
  expect(getDownloadLink()).toBe(link);
});

test.each([
  [3 * 1024 ** 3, true],
  [3 * 1024 ** 3 + 1, false],
  [null, false],
])('a phone with %s bytes of memory is a low-end one: %s', async (memory, low) => {
  jest.spyOn(device, 'totalMemory').mockReturnValue(memory);
  await expect(isLowEndDevice()).resolves.toBe(low);
});
