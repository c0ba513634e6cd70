import { renderHook } from '@testing-library/react-native';

import { useNextWriter } from './useNextWriter';

let mockUserId = 0;
jest.mock('@/features/profile', () => ({ useProfileData: () => ({ user_id: mockUserId }) }));

test.each([
  ['a guest who signs in writes on', [0, 7], 0],
  ['somebody who signs in again writes on', [7, 0, 7], 0],
  ['the next user begins anew', [7, 0, 9], 1],
])('%s', async (_who, users, times) => {
  const onNext = jest.fn();
  mockUserId = users[0]!;
  const { rerender } = await renderHook(() => useNextWriter(onNext));
  for (const userId of users) {
    mockUserId = userId;
    await rerender(undefined);
  }
  expect(onNext).toHaveBeenCalledTimes(times);
});
