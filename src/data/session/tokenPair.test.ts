import { createApiClient } from '@/data/requests/client';

import { postRefreshToken, readPair } from './tokenPair';

jest.mock('@/data/requests/client', () => ({ createApiClient: jest.fn() }));

test.each([
  ['gets the same tokens where another refresh token came with them', 'used up', 'next', ['access 1', 'access 1']],
  ['gets newer ones where the same goes on counting', 'lasting', 'lasting', ['access 1', 'access 2']],
])('who asks again with a refresh token %s', async (_what, sent, received, expected) => {
  let count = 0;
  const post = async () => {
    count += 1;
    return { data: { access_token: `access ${count}`, refresh_token: received } };
  };
  jest.mocked(createApiClient).mockResolvedValue({ post } as never);
  const ask = async () => readPair(await postRefreshToken('/refresh-token', sent))?.accessToken;
  expect([await ask(), await ask()]).toEqual(expected);
});
