import { journey, settled } from '../journey.ts';

const stored = settled('en');

journey(
  'a link opens its coin at the start; back leads to the tabs',
  { stored, at: '/openWidget/bitcoin' },
  async (page) => {
    await page.getByRole('heading', { name: 'Bitcoin (BTC)' }).waitFor();
    await page.goBack();
    await page.getByRole('tab', { name: 'Market' }).waitFor();
  },
);

journey('the widget leads a signed-out user to the sign-in', { stored }, async (page) => {
  await page.getByRole('tab', { name: 'Market' }).waitFor();
  await page.evaluate(() => window.qevloraLink?.('qevlora://portfolio/widget-auth'));
  await page.getByLabel('Mobile or Email').waitFor();
});

journey('the notification that started the app opens its page', { stored }, async (page, context) => {
  await context.addInitScript(() => {
    window.qevloraStartedBy = { data: {} };
  });
  await page.reload();
  await page.getByText('Notifications', { exact: true }).waitFor();
});

journey('a message to the open app is shown, and its notification opens the coin', { stored }, async (page) => {
  await page.getByRole('tab', { name: 'Market' }).waitFor();
  const message = {
    messageId: 'm1',
    notification: { title: 'Bitcoin +5 %' },
    data: { page: 'coin', coin: '{"id":1}' },
  };
  await page.evaluate((arrived) => window.qevloraPush?.receive(arrived), message);
  await page.waitForFunction(() => window.qevloraPush?.shown.length === 1);
  await page.evaluate((opened) => window.qevloraPush?.open(opened), message);
  await page.getByRole('heading', { name: 'Bitcoin (BTC)' }).waitFor();
  await page.waitForFunction(() => window.qevloraPush?.shown.length === 0);
});
