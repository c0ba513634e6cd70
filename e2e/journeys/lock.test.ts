import { journey, settled } from '../journey.ts';
import { leaveApp, typePin } from '../steps.ts';

journey('set a PIN, unlock the app with it, remove it', { stored: settled('fa'), at: '/?open=Lock' }, async (page) => {
  const pinSwitch = page.getByRole('switch', { name: 'پین‌کد ۴ رقمی' });
  await pinSwitch.click();
  await typePin(page, '1234');
  await page.getByText('پین‌کد خود را مجدد وارد کنید').waitFor();
  await typePin(page, '1234');
  await page.getByRole('switch', { name: 'پین‌کد ۴ رقمی', checked: true }).waitFor();

  await page.reload();
  await typePin(page, '1111');
  await page.getByText('رمز وارد شده اشتباه است').waitFor();
  await typePin(page, '1234'); // opens the app
  await typePin(page, '1234'); // opens the security settings
  await pinSwitch.click();
  await page.getByRole('switch', { name: 'پین‌کد ۴ رقمی', checked: false }).waitFor();

  await page.reload();
  await pinSwitch.waitFor();
});

journey(
  'the lock covers an open sheet and everything below it',
  { stored: settled('en'), at: '/?open=HomeMarketList&kind=crypto' },
  async (page) => {
    await page.getByText('Market rank', { exact: true }).click();
    const choice = page.getByText('Market cap', { exact: true });
    await choice.waitFor();
    await page.evaluate(() => localStorage.setItem('qevlora\\lock_type', 'entire'));

    await leaveApp(page);
    await page.getByText('Enter your pincode').waitFor();
    await choice.waitFor({ state: 'detached' });
    // neither read aloud nor left by the back button
    await page.keyboard.press('Escape');
    await page.getByRole('button', { name: 'Filters' }).waitFor({ state: 'detached' });
    await page.getByText('Enter your pincode').waitFor();
  },
);
