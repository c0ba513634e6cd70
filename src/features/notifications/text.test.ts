import { readNotification } from './models';
import { keepSigns, notificationText } from './text';

const alert = (payload: object, more: object = {}) => ({
  id: 1,
  type: 'price_alert',
  title: '🔔 BTC\\-alert',
  body: 'BTC : 60\\.000',
  payload,
  ...more,
});
const bitcoin = { id: 1, name: 'Bitcoin', fa_name: 'بیت‌کوین', symbol: 'BTC' };

it.each<[string, object, string, string, string]>([
  [
    'the alert in the language of the app',
    alert(
      { metric: 'price_usd', target_value: '60000', current_value: 60100, trigger_mode: 'asc' },
      { asset: bitcoin },
    ),
    'fa',
    'هشدار قیمت بیت‌کوین',
    'قیمت بیت‌کوین به بالای $60,000 رسید. مقدار فعلی: $60,100',
  ],
  [
    'a price in Toman',
    alert({ metric: 'price_irt', target_value: 5000, trigger_mode: 'desc' }, { asset: bitcoin }),
    'fa',
    'هشدار قیمت بیت‌کوین',
    'قیمت بیت‌کوین به زیر ۵,۰۰۰ تومان رسید.',
  ],
  [
    'a change, and the name from the text when no coin came along',
    alert({ metric: 'price_change_percent_1h', target_value: 5, current_value: ' ' }),
    'en',
    'Price alert BTC',
    'BTC 1h change reached 5.00%.',
  ],
  ['an unknown metric', alert({ metric: 'volume', target_value: 5 }), 'en', 'BTC-alert', 'BTC : 60.000'],
  ['an unusable target', alert({ metric: 'price', target_value: 'soon' }), 'fa', 'BTC-alert', 'BTC : 60.000'],
  ['any other kind', { id: 2, type: 'liked', title: '🎉 Sara', body: 'a\\-b' }, 'en', '🎉 Sara', 'a\\-b'],
])('words %s', (_what, item, language, title, body) => {
  expect(notificationText(readNotification(item)!, language)).toEqual({ title, body });
});

it('keeps signs beside their numbers', () => {
  expect(keepSigns('به زیر $1,200.5 رسید، تغییر: -۲٫۴٪.')).toBe(
    'به زیر \u2068$1,200.5\u2069 رسید، تغییر: \u2068-۲٫۴٪\u2069.',
  );
});
