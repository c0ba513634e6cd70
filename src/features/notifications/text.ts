import { keepOrder } from '@/core/language/keepOrder';
import { getLocalizedLabel } from '@/core/language/labels';
import { getNumberFormatter } from '@/core/numbers/formatters';

import type { NotificationItem } from './models';

const metrics = {
  price: 'usd',
  price_usd: 'usd',
  price_irt: 'toman',
  price_change_percent_1h: 'hourChange',
  price_change_percent_24h: 'dayChange',
} as const;

type Kind = (typeof metrics)[keyof typeof metrics];

const getKind = (metric: string): Kind | undefined =>
  Object.hasOwn(metrics, metric) ? metrics[metric as keyof typeof metrics] : undefined;

/** The server words alerts for a chat: with pictures, and with backslashes before signs. */
const clean = (text: string) =>
  text
    .replace(/[\u{FE0F}\u{1F300}-\u{1FAFF}]/gu, '')
    .replace(/\\([\\()[\]_*~`>#+\-=|{}.!])/g, '$1')
    .replace(/\s+/g, ' ')
    .trim();

const formatValue = (value: number, kind: Kind, language: 'fa' | 'en') => {
  const format = (template: 'usd' | 'number' | 'percent', digits = language) =>
    getNumberFormatter({ language: digits, template, precision: 'auto' }).toPlainString(String(value));
  if (kind === 'usd') return format('usd', 'en');
  if (kind === 'toman') return `${format('number')} ${language === 'fa' ? 'تومان' : 'toman'}`;
  return format('percent');
};

const labels = {
  fa: {
    usd: (name: string) => `قیمت ${name}`,
    toman: (name: string) => `قیمت ${name}`,
    hourChange: (name: string) => `تغییر ۱ ساعته ${name}`,
    dayChange: (name: string) => `تغییر ۲۴ ساعته ${name}`,
  },
  en: {
    usd: (name: string) => `${name} price`,
    toman: (name: string) => `${name} price`,
    hourChange: (name: string) => `${name} 1h change`,
    dayChange: (name: string) => `${name} 24h change`,
  },
};

const sentences = {
  fa: {
    asc: (label: string, target: string) => `${label} به بالای ${target} رسید.`,
    desc: (label: string, target: string) => `${label} به زیر ${target} رسید.`,
    reached: (label: string, target: string) => `${label} به ${target} رسید.`,
    now: (current: string) => ` مقدار فعلی: ${current}`,
    title: (name: string) => `هشدار قیمت ${name}`,
  },
  en: {
    asc: (label: string, target: string) => `${label} rose above ${target}.`,
    desc: (label: string, target: string) => `${label} fell below ${target}.`,
    reached: (label: string, target: string) => `${label} reached ${target}.`,
    now: (current: string) => ` Now: ${current}`,
    title: (name: string) => `Price alert ${name}`,
  },
};

const signedNumber = /\$\d(?:[\d.,]*\d)?|[-−]?[\d۰-۹](?:[\d۰-۹.,٫٬]*[\d۰-۹])?[%٪]/g;

/** Among Persian words a sign would go over to the other side of its number. */
export const keepSigns = (text: string) => text.replace(signedNumber, keepOrder);

/** The words to show: price alerts are told in the app's language, whatever the server wrote. */
export const notificationText = (item: NotificationItem, appLanguage: string): { title: string; body: string } => {
  if (item.type !== 'price_alert') return { title: item.title, body: item.body };

  const { payload, asset } = item;
  const title = clean(item.title);
  const body = clean(item.body);
  const kind = getKind(payload.metric);
  const { target_value: target, current_value: current } = payload;
  if (!kind || target === undefined) return { title, body };

  const language = appLanguage === 'fa' ? 'fa' : 'en';
  const words = sentences[language];
  const symbolInBody = /(?<![a-z\d.-])([a-z\d][a-z\d.-]*)\s*:/i.exec(body)?.[1];
  const name = getLocalizedLabel(asset, language) || asset?.symbol || symbolInBody || title;
  const mode = payload.trigger_mode === 'asc' || payload.trigger_mode === 'desc' ? payload.trigger_mode : 'reached';
  const sentence = words[mode](labels[language][kind](name), formatValue(target, kind, language));
  return {
    title: words.title(name),
    body: sentence + (current === undefined ? '' : words.now(formatValue(current, kind, language))),
  };
};
