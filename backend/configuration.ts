/*
 * Answers with the fixed remote configuration and with the settings that tell the app whether an
 * update is waiting.
 */
import { remoteConfiguration } from './data/remoteConfiguration.ts';
import { type Api, inLanguage, reply } from './http.ts';
import { pendingUpdate } from './testSwitches.ts';

export const configurationRoutes = (api: Api): void => {
  api.forGuests('get', '/dynamic-values', (c) => reply(c, remoteConfiguration));
  api.forGuests('get', '/setting', (c) => {
    // Asked on each request. A forced update sets both `update` and `force`, any other pending one
    // only `update`.
    const update = pendingUpdate();
    return reply(c, {
      update: update !== 'none',
      force: update === 'forced',
      version: update === 'none' ? '1.0.0' : '1.1.0',
      description: inLanguage(c, ['نمودارها سریع‌تر شدند و چند خطا برطرف شد.', 'Faster charts and a few fixes.']),
      adivery: false,
      clear_cache: false,
    });
  });
};
