import { type AxiosRequestConfig, create } from 'axios';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { userAgentHeader } from '@/platform/userAgent';

import { newBaseURL } from './addresses';
import { getRequestDeviceMetadata } from './device';
import { TIME_OUT } from './patience';

type ClientOptions = {
  isPublic?: boolean;
  customHeaders?: Record<string, string>;
  customBaseUrl?: string;
  /** For the whole exchange, by default 20 seconds; 0 where something else ends it. */
  timeout?: number;
  onUploadProgress?: AxiosRequestConfig['onUploadProgress'];
  onDownloadProgress?: () => void;
};

export const getBaseUrl = ({ isPublic, customBaseUrl }: ClientOptions) =>
  (customBaseUrl ?? newBaseURL) + (isPublic ? '/pub' : '');

// header values are limited to Latin letters, and the HTTP client drops all others
const toHeaderText = (text: string) => (/^[\x20-\x7e]*$/.test(text) ? text : encodeURIComponent(text));

/** An HTTP client for one attempt, with the language and the access token of this moment. */
export const createApiClient = async (options: ClientOptions = {}) => {
  const { userAgent, deviceName } = await getRequestDeviceMetadata();
  const headers: Record<string, string> = {
    'Accept-Language': (storage.get(StorageKeys.ASYNC_CHOOSED_LANGUAGE) || 'fa') === 'fa' ? 'fa-IR' : 'en-US',
    ...userAgentHeader(userAgent),
    'device-name': toHeaderText(deviceName),
    ...options.customHeaders,
  };
  const accessToken = storage.get(StorageKeys.ASYNC_ACCESS_TOKEN);
  if (!options.isPublic && !('Authorization' in headers) && accessToken)
    headers.Authorization = `Bearer ${accessToken}`;
  const { timeout = TIME_OUT, onUploadProgress, onDownloadProgress } = options;
  return create({ baseURL: getBaseUrl(options), headers, timeout, onUploadProgress, onDownloadProgress });
};
