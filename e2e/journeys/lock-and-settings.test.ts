/*
 * Covers two unrelated areas: a PIN that is set, asked for after a reload and removed, and an
 * inbox that is read to its end, marked as read and followed by a change of its settings. The PIN
 * journey needs no account, while the inbox one signs in first through the helper kept here.
 * Reloads and a single staged failure show what is really saved.
 */
import type { Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';

/**
 * Clicks one digit after the other, as the order makes the PIN; the buttons must be named with
 * Latin digits.
 */
const typePin = async (page: Page, pin: string) => {
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
};

journey('set a PIN, unlock the app with it, remove it', { stored: settled('fa'), at: '/?open=Lock' }, async (page) => {
  const pinSwitch = page.getByRole('switch', { name: 'پین کد 4 رقمی' });
  await pinSwitch.click();
  await typePin(page, '1234');
  await page.getByText('پین کد خود را مجدد وارد کنید').waitFor();
  await typePin(page, '1234');
  await page.getByRole('switch', { name: 'پین کد 4 رقمی', checked: true }).waitFor();

  await page.reload();
  await typePin(page, '1111');
  await page.getByText('رمز وارد شده اشتباه است').waitFor();
  await typePin(page, '1234'); // opens the app
  await typePin(page, '1234'); // opens the security settings
  await pinSwitch.click();
  await page.getByRole('switch', { name: 'پین کد 4 رقمی', checked: false }).waitFor();

  await page.reload();
  // The switch appears without any PIN being typed, so the removal has outlived the reload.
  await pinSwitch.waitFor();
});

const signIn = async (page: Page) => {
  await page.getByLabel('Mobile or Email').fill('09120000001');
  await page.getByRole('button', { name: 'Log in' }).click();
  // Both steps have a button with the same name. Filling the code waits for its field, which keeps
  // the second click from hitting the first step.
  await page.getByLabel('Activation code').fill('12345');
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByRole('tab', { name: 'Market' }).waitFor();
};

journey('read the inbox to its end', { stored: settled('en'), at: '/?open=Login' }, async (page) => {
  await signIn(page);
  await page.goto(new URL('/?open=Notification', page.url()).href);
  await page
    .getByRole('button', { name: /، Unread$/ })
    .first()
    .waitFor();
  // The wheel scrolls what lies under the pointer, so it has to be over the list first.
  await page.mouse.move(195, 500);
  const oldest = page.getByText(/^about 1 month ago$/).last();
  // `isVisible` answers at once without waiting, so the loop keeps scrolling while older entries
  // load.
  while (!(await oldest.isVisible())) await page.mouse.wheel(0, 2000);

  await page.getByRole('tab', { name: 'Unread' }).click();
  await page.getByRole('button', { name: 'Mark all as read' }).click();
  await page.getByText('No unread notifications.').waitFor();

  const preferences = '/app/api/v1/notifications/preferences';
  await backend('answers', { method: 'PATCH', path: preferences, times: 1, status: 500 });
  await page.getByRole('button', { name: 'Notification settings' }).click();
  const hub = page.getByRole('switch', { name: 'Hub' });
  await hub.click();
  await page.getByText('Could not save settings. Please try again.').waitFor();
  // The failed save must have put the switch back on; otherwise this click would turn it on and
  // the check below would not find it off.
  await hub.click();
  await page.getByRole('switch', { name: 'Hub', checked: false }).waitFor();
});
