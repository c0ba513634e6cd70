import { backend, journey, settled } from '../journey.ts';
import { scrollTo, signIn } from '../steps.ts';

journey('read the inbox to its end', { stored: settled('en'), at: '/?open=Login' }, async (page) => {
  await signIn(page, 'en');
  await page.getByRole('tab', { name: 'Market' }).waitFor();
  await page.goto(new URL('/?open=Notification', page.url()).href);
  await page
    .getByRole('button', { name: /, Unread$/ })
    .first()
    .waitFor();
  await scrollTo(page, page.getByText('1 month ago', { exact: true }));

  await page.getByRole('tab', { name: 'Unread' }).click();
  await page.getByRole('button', { name: 'Mark all as read' }).click();
  await page.getByText('No unread notifications.').waitFor();

  const preferences = '/app/api/v1/notifications/preferences';
  await backend('answers', { method: 'PATCH', path: preferences, times: 1, status: 500 });
  await page.getByRole('button', { name: 'Notification settings' }).click();
  const hub = page.getByRole('switch', { name: 'Hub' });
  await hub.click();
  await page.getByText('Could not save settings. Please try again.').waitFor();
  await hub.click();
  await page.getByRole('switch', { name: 'Hub', checked: false }).waitFor();
});
