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

type Reply = Record<string, unknown>;

const post = async (path: string, sent: string): Promise<Reply> => {
  const customHeaders = { Authorization: `Bearer ${sent}` };
  const client = await createApiClient({ customBaseUrl: accountBaseURL, customHeaders });
  const body = readRecord((await client.post<unknown>(path)).data);
  const data = readRecord(body.data);
  return 'access_token' in data ? data : body;
};

let last: { sent: string; reply: Promise<Reply> } | undefined;

/**
 * Asks for new tokens with a refresh token. Where another one comes with them it counts no more: who asks with it again
 * gets the same tokens.
 */
export const postRefreshToken = (path: string, sent: string) => {
  if (last?.sent === sent) return last.reply;
  const request = { sent, reply: post(path, sent) };
  last = request;
  const forgetUnlessReplaced = async () => {
    const pair = readPair(await request.reply.catch(() => ({})));
    if ((!pair || pair.refreshToken === sent) && last === request) last = undefined;
  };
  void forgetUnlessReplaced();
  return request.reply;
};
