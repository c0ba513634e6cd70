/*
 * Sends the requests for alarms and passes the replies that carry alarms through the readers of
 * the models, so callers get a typed alarm or undefined. Bodies of changes are wrapped by
 * withDelivery, which adds the channel and the language. Switching and deleting hand back the
 * request's own result instead of an alarm. The live coin has two sources: the alarm itself, or
 * the public market list.
 */
import type { Language } from '@/core/language/language';
import type { Numeric } from '@/data/coins/numeric';
import { acceptGone } from '@/data/requests/errors';
import { Delet, Get, Patch, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readList, readRows } from '@/data/requests/readers';

import { type AlarmMetric, type PriceAlarm, readAlarm, readAlarmCoin } from './models';

const ALARMS_URL = '/alert/advanced';

const urlOf = (id: number) => `${ALARMS_URL}/${pathSegment(id)}`;

export type Condition = {
  asset: number | undefined;
  metric: AlarmMetric;
  baseValue: Numeric | undefined;
  targetValue: Numeric | undefined;
  repetition: number;
};

export type AlarmBody = Condition & { name: string };

/** An alarm that is switched, with all that the server wants to be told again. */
export type SwitchedAlarm = { id: number; condition: Condition; language: Language };

/** The server words the message for the phone. */
const withDelivery = (language: Language, body: object) => ({ dispatcher: 'firebase', ...body, template: language });

export const apiGetAlarms = async (page: number, signal?: AbortSignal) =>
  readRows((await Get({ url: ALARMS_URL, query: { page }, hasPrices: true, signal }).promise).data, readAlarm);

export const apiGetAlarm = async (id: number) =>
  readAlarm((await Get({ url: urlOf(id), hasPrices: true }).promise).data);

export const apiCreateAlarm = async (body: AlarmBody, language: Language) =>
  readAlarm((await Post({ url: ALARMS_URL, body: withDelivery(language, body) }).promise).data);

export const apiEditAlarm = async (id: number, body: AlarmBody, language: Language) =>
  readAlarm((await Patch({ url: urlOf(id), body: withDelivery(language, body) }).promise).data);

/**
 * Sends the status beside the whole condition, but no name, unlike creating and editing.
 */
export const apiSwitchAlarm = ({ id, condition, language }: SwitchedAlarm, status: PriceAlarm['status']) =>
  Patch({ url: urlOf(id), body: withDelivery(language, { ...condition, status }) }).promise;

/**
 * A failure goes through acceptGone first; only what that throws reaches the caller as an error.
 */
export const apiDeleteAlarm = (id: number) => Delet({ url: urlOf(id) }).promise.catch(acceptGone);

/** The asset of a new alarm is public; that of an existing one comes with the alarm. */
export type WatchedAsset = { assetId: number; alarmId?: number };

export const apiGetAlarmLiveCoin = async ({ assetId, alarmId }: WatchedAsset) => {
  // No id, or an id of 0, leads on to the public list. An alarm that cannot be read or has no coin
  // gives null.
  if (alarmId) return (await apiGetAlarm(alarmId))?.coin ?? null;
  const query = { ids: assetId };
  const { data } = await Get({ url: '/market/multi-coin', query, isPublic: true, hasPrices: true }).promise;
  // The query names a single asset, so the first row is the answer; an empty list gives null.
  return readList(data, readAlarmCoin)[0] ?? null;
};
