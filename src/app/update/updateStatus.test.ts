/*
 * Checks which responses are refused and that force alone is enough to show the prompt.
 */
import { normalizeUpdateResponse, shouldShowUpdateModal } from './updateStatus';

it.each([
  ['a text for a flag', { update: 'true', force: false }],
  ['a missing flag', { update: true }],
  ['no record', []],
  ['a withdrawn request', null],
])('refuses %s', (_what, data) => {
  expect(() => normalizeUpdateResponse({ data })).toThrow('Invalid update status response');
});

it('asks for a forced update even when no update is announced', () => {
  // The optional fields have wrong types here, a number and a text; they fall back to defaults
  // without refusing the response.
  const status = normalizeUpdateResponse({ data: { update: false, force: true, version: 2, adivery: 'true' } });
  expect(status).toMatchObject({ version: '', adivery: false, description: '' });
  expect(shouldShowUpdateModal(status)).toBe(true);
});
