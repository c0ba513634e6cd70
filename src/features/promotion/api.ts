import { Get } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';
import { readList, readRecord, readWebAddress } from '@/data/requests/readers';

import { readCampaign, readStickyBanner } from './models';
import { getDeviceTimeZone } from './timeZone';

export const apiGetStickyBanner = async () => {
  const query = { page: 'sticky-app', device: 'app' };
  const { data } = await Get({ url: '/revive', query, isPublic: true, priority: RequestPriority.LOW }).promise;
  return readList(data, readStickyBanner)[0] ?? null;
};

/** The address comes with whatever leads to the campaign; null for one that is over. */
export const apiGetCampaignDetail = async (url: string) =>
  readCampaign((await Get({ url, isPublic: true }).promise).data) ?? null;

/** Where the coin can be bought; empty when nowhere. */
export const apiGetBuyButtonUrl = async ({ slug, theme }: { slug: string; theme: string }) => {
  const query = { timezone: getDeviceTimeZone(), slug, platform: 'android', theme };
  const { data } = await Get({ url: '/revive/buy-button', query, isPublic: true }).promise;
  const [address = ''] = readList(data, (entry) => readWebAddress(readRecord(entry).destination));
  return address;
};
