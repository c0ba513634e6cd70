import { focusManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import type { Place } from './place';
import { useWriting } from './useWriting';

test('whoever comes back to a text that they were writing can tell it from what has come meanwhile', async () => {
  const getPage = jest.fn<Promise<{ id: number }[]>, []>().mockResolvedValue([]);
  const place: Place<{ id: number }> = { subject: 'back', kind: 'message', getPage, readOwn: () => undefined };
  const { rerender } = await renderHook(({ hasBegun }: { hasBegun: boolean }) => useWriting(place, hasBegun), {
    initialProps: { hasBegun: false },
  });
  const comeBack = () => act(async () => [false, true].forEach((isFocused) => focusManager.setFocused(isFocused)));
  await comeBack();
  expect(getPage).not.toHaveBeenCalled();
  await rerender({ hasBegun: true });
  await comeBack();
  expect(getPage).toHaveBeenCalledTimes(2);
});
