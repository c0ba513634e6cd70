import assert from 'node:assert/strict';

import { backend, journey, settled } from '../journey.ts';
import { signIn } from '../steps.ts';

journey(
  'checks in today and tomorrow, claims a task and buys a reward',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await page.clock.install();
    await signIn(page);
    await page.getByRole('button', { name: 'باشگاه مشتریان' }).first().click();

    const checkIn = page.getByRole('button', { name: 'دریافت پنج سکه روزانه' });
    await checkIn.click();
    await page.getByLabel('امتیاز من: 215').waitFor();
    await page.getByText('فردا دریافت کنید').waitFor();

    // the next day, on the phone and at the server
    await backend('days', { pass: 1 });
    await page.clock.fastForward('24:00:00');
    await checkIn.click();
    await page.getByLabel('امتیاز من: 220').waitFor();

    await page.getByRole('button', { name: /^یک هفته همراهی/ }).click();
    await page.getByRole('button', { name: 'دریافت پاداش' }).click();
    await page.getByLabel('امتیاز من: 280').waitFor();

    await page.getByRole('tablist').getByRole('button', { name: 'جوایز', exact: true }).click();
    await page.getByRole('button', { name: 'کد تخفیف کارمزد صرافی آوند' }).click();
    await page.getByRole('button', { name: 'دریافت پاداش', exact: true }).last().click();
    await page.getByText('QEV-1001-1').waitFor();
    assert.ok(await page.getByLabel('امتیاز من: 230').last().isVisible());
  },
);
