import { readRecord } from '@/data/requests/readers';

/** The views of the inbox. */
export type NotificationTab = 'all' | 'unread' | 'hub' | 'price';

export type NotificationItem = {
  id: string | number;
  title: string;
  body?: string;
  type?: string;
  /** The web page that it opens. */
  deepLink?: string;
  createdAt?: string;
  /** Absent while unread. */
  readAt?: string | null;
  /** What belongs to the kind; price alerts name their coin and their target. */
  payload?: {
    asset_id?: number;
    metric?: string;
    target_value?: unknown;
    current_value?: unknown;
    trigger_mode?: string;
    notification?: { data?: { display_username?: string } };
  };
  asset?: NotificationAsset;
};

export type NotificationAsset = {
  id?: number;
  name?: string | null;
  fa_name?: string | null;
  symbol?: string | null;
  logo?: string | null;
};

export type NotificationPage = {
  items: NotificationItem[];
  /** How many notifications there are in all. */
  count: number;
  offset: number;
  /** How many entries the server sent, the unusable ones included. */
  rawLength: number;
};

/** What is pushed to the phone; the inbox lists everything. */
export type NotificationPreferences = { hubApp: boolean; priceAlertsApp: boolean };

const isUsable = (entry: unknown): entry is NotificationItem => {
  const { id, title } = readRecord(entry);
  return (typeof id === 'string' ? !!id.trim() : Number.isFinite(id)) && typeof title === 'string';
};

export const parseNotificationPage = (body: { data: unknown; meta?: unknown }, offset: number): NotificationPage => {
  const { data } = body;
  if (!Array.isArray(data)) throw new Error('Invalid notifications response');
  const { count } = readRecord(body.meta);
  if (typeof count !== 'number' || !Number.isSafeInteger(count) || count < 0) {
    throw new Error('Invalid notification count');
  }
  return { items: data.filter(isUsable), count, offset, rawLength: data.length };
};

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
