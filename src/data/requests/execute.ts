import type { AxiosInstance } from 'axios';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { currentSession } from '@/data/session/owner';
import { refreshToken } from '@/data/session/tokens';
import { getSentBytes } from '@/platform/sentBytes';

import { CancellationToken, CANCELLED_RESULT, type CancelledResult, type RequestHandle } from './cancellation';
import { createApiClient, getBaseUrl } from './client';
import { CANCELLED, errorHandler, type RequestError } from './errors';
import { waitWhileAlive } from './patience';
import { AdvancedRequestQueue, type QueueLabel, type RequestPriority } from './queue';

export type RequestOptions = {
  /** Appended to the base address. Ids and slugs go through `pathSegment`. */
  url: string;
  /** Fields without a value are not sent. */
  query?: Record<string, unknown>;
  /** Sent as JSON; a form is sent as it is. */
  body?: unknown;
  formData?: FormData;
  progress?: (event: { loaded: number; total?: number; lengthComputable?: boolean }) => void;
  /** Withdraws the request, whatever stage it is in: it then fails as cancelled. */
  signal?: AbortSignal;
  /** The reply tells prices. They are as old as the question: on a poor network newer ones may come before them. */
  hasPrices?: boolean;
  /** Asks the public variant of the base, without the user's token. */
  isPublic?: boolean;
  /** Instead of the main data API. */
  customBaseUrl?: string;
  customHeaders?: Record<string, string>;
  priority?: RequestPriority;
  /** It changes nothing, and is asked again when it seems lost. By default those that get. */
  isQuestion?: boolean;
  /** Sends at once, past the queue. */
  skipQueue?: boolean;
};

type Send<Result> = (client: AxiosInstance, signal: AbortSignal) => Promise<Result>;

const executeRequest = <Result>(
  options: RequestOptions,
  method: QueueLabel,
  execute: (noteLife?: () => void) => Promise<Result>,
): RequestHandle<Result> => {
  if (options.skipQueue) return { promise: execute(), cancelToken: new CancellationToken() };
  const { url, priority, isQuestion = method === 'GET' } = options;
  const baseUrl = getBaseUrl(options);
  return AdvancedRequestQueue.getInstance().enqueue({ execute, method, url, baseUrl, priority, isQuestion });
};

/**
 * Sends a request through the queue; after a 401 once more with new tokens. A request that is not public ends with the
 * sign-in under which it was made.
 */
export const request = <Result>(
  options: RequestOptions,
  method: QueueLabel,
  allowRetry: boolean,
  send: Send<Result>,
): RequestHandle<Result> => {
  const { signal, isPublic, skipQueue } = options;
  const session = isPublic ? undefined : currentSession();
  const exchange = new AbortController();
  let sentToken: string | undefined;
  let refusal: RequestError | undefined;

  const attempt = (keepSlot?: () => void) =>
    waitWhileAlive(exchange.signal, async (ownSignal, noteLife) => {
      const onUploadProgress: RequestOptions['progress'] = (event) => {
        noteLife();
        options.progress?.({ ...event, loaded: getSentBytes(event.loaded) });
      };
      const onDownloadProgress = () => {
        noteLife();
        keepSlot?.();
      };
      const client = await createApiClient({ ...options, timeout: 0, onUploadProgress, onDownloadProgress });
      sentToken = storage.get(StorageKeys.ASYNC_ACCESS_TOKEN);
      return send(client, ownSignal);
    }).catch((failure: unknown) => {
      throw errorHandler(failure);
    });

  const retryAfterRefresh = async (failure: RequestError) => {
    if (failure.status !== 401 || !allowRetry || isPublic) throw failure;
    refusal = failure;
    // the tokens may be new already, when another request was refused earlier
    if (storage.get(StorageKeys.ASYNC_ACCESS_TOKEN) === sentToken) {
      await refreshToken().catch((refreshFailure: unknown) => {
        // only a refused refresh has ended the sign-in: a network that fails meanwhile is told as that
        const reason = errorHandler(refreshFailure);
        throw reason.status === 401 ? failure : reason;
      });
    }
    if (exchange.signal.aborted) throw failure;
    return executeRequest(options, method, attempt).promise;
  };

  const first = executeRequest(options, method, attempt);
  const promise = new Promise<Result | CancelledResult>((resolve, reject) => {
    const end = (failure: RequestError) => {
      reject(failure);
      first.cancelToken.cancel();
      exchange.abort();
    };
    const withdraw = () => end(CANCELLED);
    const endWithSession = () => end(refusal ?? CANCELLED);
    const settled = () => {
      signal?.removeEventListener('abort', withdraw);
      session?.removeEventListener('abort', endWithSession);
      // a question that was asked twice has its answer
      exchange.abort();
    };

    signal?.addEventListener('abort', withdraw);
    session?.addEventListener('abort', endWithSession);
    if (skipQueue) first.cancelToken.onCancel(() => resolve(CANCELLED_RESULT));
    first.promise.catch(retryAfterRefresh).then(resolve, reject).finally(settled);
    if (signal?.aborted) withdraw();
  });
  return { promise, cancelToken: first.cancelToken };
};
