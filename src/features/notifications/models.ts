import { readId, readKey, readList, readMoment, readNumber, readRecord, readText } from '@/data/requests/readers';

/** The views of the inbox. */
export type NotificationTab = 'all' | 'unread' | 'hub' | 'price';

const readAsset = (value: unknown) => {
  const asset = readRecord(value);
  const id = readId(asset.id);
  if (id === undefined) return undefined;
  return {
    id,
    name: readText(asset.name),
    fa_name: readText(asset.fa_name),
    symbol: readText(asset.symbol),
    logo: readText(asset.logo),
  };
};

/** What belongs to the kind: price alerts name their coin and their target, others somebody of the hub. */
const readPayload = (value: unknown) => {
  const payload = readRecord(value);
  const person = readRecord(readRecord(payload.notification).data);
  return {
    asset_id: readId(payload.asset_id),
    metric: readText(payload.metric),
    target_value: readNumber(payload.target_value),
    current_value: readNumber(payload.current_value),
    trigger_mode: readText(payload.trigger_mode),
    display_username: readText(person.display_username),
  };
};

export type NotificationItem = NonNullable<ReturnType<typeof readNotification>>;

export const readNotification = (value: unknown) => {
  const item = readRecord(value);
  const id = readKey(item.id);
  if (id === undefined || typeof item.title !== 'string') return undefined;
  return {
    id,
    title: item.title,
    body: readText(item.body),
    type: readText(item.type),
    /** The web page that it opens. */
    deepLink: readText(item.deepLink),
    createdAt: readMoment(item.createdAt),
    /** Empty while unread. */
    readAt: readText(item.readAt),
    payload: readPayload(item.payload),
    asset: readAsset(item.asset),
  };
};

export type NotificationPage = {
  items: NotificationItem[];
  /** How many notifications there are in all. */
  count: number;
  offset: number;
  /** How many entries the server sent, the unusable ones included. */
  rawLength: number;
};

export const parseNotificationPage = (body: { data: unknown; meta?: unknown }, offset: number): NotificationPage => {
  const { data } = body;
  if (!Array.isArray(data)) throw new Error('Invalid notifications response');
  const count = readNumber(readRecord(body.meta).count);
  if (count === undefined || !Number.isSafeInteger(count) || count < 0) throw new Error('Invalid notification count');
  return { items: readList(data, readNotification), count, offset, rawLength: data.length };
};

/** The coins that price alerts tell of, in an order that does not change with that of the alerts. */
export const getAlertedIds = (items: readonly NotificationItem[]) => {
  const ids = items.flatMap(({ type, payload }) => (type === 'price_alert' && payload.asset_id) || []);
  return [...new Set(ids)].sort((a, b) => a - b);
};

/** By id; the server sends a list, or a record that has the ids as its keys. */
export const readAssets = (data: unknown) => {
  const entries = Array.isArray(data)
    ? data
    : Object.entries(readRecord(data)).map(([id, asset]) => ({ id, ...readRecord(asset) }));
  return new Map(readList(entries, readAsset).map((asset) => [asset.id, asset]));
};

/** What is pushed to the phone; the inbox lists everything. */
export type NotificationPreferences = { hubApp: boolean; priceAlertsApp: boolean };

/** The server sends them nested or flat. */
export const parsePreferences = (raw: unknown): NotificationPreferences => {
  const flat = readRecord(raw);
  const hubApp = readRecord(flat.hub).app ?? flat.hubApp;
  const priceAlertsApp = readRecord(flat.priceAlerts).app ?? flat.priceAlertsApp;
  if (typeof hubApp !== 'boolean' || typeof priceAlertsApp !== 'boolean') {
    throw new Error('Invalid notification preferences');
  }
  return { hubApp, priceAlertsApp };
};
