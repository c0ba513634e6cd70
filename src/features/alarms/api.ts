import type { Language } from '@/core/language/language';
import type { Numeric } from '@/data/coins/numeric';
import { Delet, Get, Patch, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readList, readRecord, readRows } from '@/data/requests/readers';

import { type AlarmMetric, type PriceAlarm, readAlarm, readAlarmCoin } from './models';

const ALARMS_URL = '/alert/advanced';

const urlOf = (id: number) => `${ALARMS_URL}/${pathSegment(id)}`;

export type AlarmBody = {
  asset: number;
  metric: AlarmMetric;
  baseValue: Numeric | undefined;
  targetValue: Numeric | undefined;
  repetition: number;
  name: string;
};

/** The server words the message for the phone. */
const withDelivery = (language: Language, body: object) => ({ dispatcher: 'firebase', ...body, template: language });

export const apiGetAlarms = async (page: number, signal?: AbortSignal) =>
  readRows((await Get({ url: ALARMS_URL, query: { page }, signal }).promise).data, readAlarm);

export const apiCreateAlarm = async (body: AlarmBody, language: Language) =>
  readAlarm((await Post({ url: ALARMS_URL, body: withDelivery(language, body) }).promise).data);

export const apiEditAlarm = async (id: number, body: AlarmBody, language: Language) =>
  readAlarm((await Patch({ url: urlOf(id), body: withDelivery(language, body) }).promise).data);

export const apiSwitchAlarm = (alarm: PriceAlarm, status: PriceAlarm['status'], language: Language) => {
  const body = withDelivery(language, {
    asset: alarm.coin?.id,
    status,
    metric: alarm.metric,
    baseValue: alarm.base_value,
    targetValue: alarm.target_value,
    repetition: alarm.repetition,
  });
  return Patch({ url: urlOf(alarm.id), body }).promise;
};

export const apiDeleteAlarm = (id: number) => Delet({ url: urlOf(id) }).promise;

/** The asset of a new alarm is public; that of an existing one comes with the alarm. */
export type WatchedAsset = { assetId: number; alarmId?: number };

export const apiGetAlarmLiveCoin = async ({ assetId, alarmId }: WatchedAsset) => {
  if (alarmId) return readAlarmCoin(readRecord((await Get({ url: urlOf(alarmId) }).promise).data).coin) ?? null;
  const { data } = await Get({ url: '/market/multi-coin', query: { ids: assetId }, isPublic: true }).promise;
  return readList(data, readAlarmCoin)[0] ?? null;
};
