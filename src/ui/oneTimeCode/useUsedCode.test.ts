import { onlineManager } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';

import { useUsedCode } from './useUsedCode';

const failures = { lost: { status: 0, message: '' }, refused: { status: 400, message: 'Wrong' } };

test.each([
  ['12345 refused', false],
  ['12345 lost, 12345 refused', true],
  ['12345 lost, 54321 refused', false],
  ['12345 lost, 12345 offline, 12345 refused', true],
  ['12345 offline, 12345 refused', false],
  [' lost,  refused', false],
  ['123 lost, 123 refused', false],
])('after the codes "%s" the last one may be used up: %s', async (tries, isMaybeUsed) => {
  const { result } = await renderHook(useUsedCode, { wrapper: LanguageProvider });
  let told: unknown;
  for (const each of tries.split(', ')) {
    const [code = '', outcome] = each.split(' ');
    onlineManager.setOnline(outcome !== 'offline');
    told = result.current(code)(outcome === 'refused' ? failures.refused : failures.lost);
  }
  expect(told !== undefined).toBe(isMaybeUsed);
});
