import { persistNotificationPreferences, readNotificationPreferences } from './preferencesCache';

it('keeps the preferences of one user for that user only', () => {
  const preferences = { hubApp: false, priceAlertsApp: true };
  persistNotificationPreferences('12', preferences);
  expect(readNotificationPreferences('12')).toEqual(preferences);
  expect(readNotificationPreferences('120')).toBeUndefined();
  expect(readNotificationPreferences('')).toBeUndefined();
});
