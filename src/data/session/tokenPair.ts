import { accountBaseURL } from '@/data/requests/addresses';
import { createApiClient } from '@/data/requests/client';
import { readRecord, readText } from '@/data/requests/readers';
import type { TokenPair } from '@/data/widgetCredentials';

export const readPair = (reply: Record<string, unknown>): TokenPair | undefined => {
  const pair = {
    accessToken: readText(reply.access_token).trim(),
    refreshToken: readText(reply.refresh_token).trim(),
  };
  return pair.accessToken && pair.refreshToken ? pair : undefined;
};

/** Asks for new tokens with a refresh token, which counts no more once they have come. */
export const postRefreshToken = async (path: string, sent: string, signal?: AbortSignal) => {
  const customHeaders = { Authorization: `Bearer ${sent}` };
  const client = await createApiClient({ customBaseUrl: accountBaseURL, customHeaders });
  const body = readRecord((await client.post<unknown>(path, undefined, { signal })).data);
  const data = readRecord(body.data);
  return 'access_token' in data ? data : body;
};
