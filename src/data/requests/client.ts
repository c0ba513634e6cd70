import { create } from 'axios';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { userAgentHeader } from '@/platform/userAgent';

import { newBaseURL } from './addresses';
import { getRequestDeviceMetadata } from './device';

export const TIME_OUT = 20_000;

type ClientOptions = {
  isPublic?: boolean;
  customHeaders?: Record<string, string>;
  customBaseUrl?: string;
  /** Told while the answer arrives. */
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
  const { onDownloadProgress } = options;
  return create({ baseURL: getBaseUrl(options), headers, timeout: TIME_OUT, onDownloadProgress });
};
