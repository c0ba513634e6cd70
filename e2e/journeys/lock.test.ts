import type { Page } from 'playwright-core';

import { journey, settled } from '../journey.ts';

const leaveApp = (page: Page) =>
  page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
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
