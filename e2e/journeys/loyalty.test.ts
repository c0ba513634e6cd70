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

journey(
  'ends a morning on a bad network with the right coins',
  { stored: settled('fa'), at: '/?open=CustomerLoyalty' },
  async (page) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
    const openTab = (name: string) => page.getByRole('tablist').getByRole('button', { name, exact: true }).click();

    // a guest cannot know that the reward is theirs
    await openTab('جوایز');
    await press('دوره آموزشی تحلیل تکنیکال');
    await press('دریافت پاداش');
    await signIn(page);
    await page.getByText('QEV-1001-3').waitFor();
    await press('بازگشت');

    for (const tab of ['جوایز من', 'تراکنش‌ها', 'کسب سکه']) await openTab(tab);

    // the server does it, and nobody hears of that
    let isReachable = true;
    await page.route('**/loyalty/**', async (route) => {
      const isClaim = route.request().method() === 'POST';
      if (isReachable && !isClaim) return route.continue();
      if (isClaim) await route.fetch();
      return route.abort();
    });
    await press('دریافت پنج سکه روزانه');
    await page.getByText('فردا دریافت کنید').waitFor();
    await page.getByLabel('امتیاز من: 215').waitFor();
    await press(/^یک هفته همراهی/);
    await press('دریافت پاداش');
    await page.getByLabel('امتیاز من: 275').waitFor();

    await openTab('جوایز');
    await press('کد تخفیف کارمزد صرافی آوند');
    isReachable = false;
    await press('دریافت پاداش');
    await page.getByText('خطا در اتصال به اینترنت').waitFor();
    isReachable = true;
    // at once it would be the second half of a double tap
    await page.waitForTimeout(500);
    await press('دوباره تلاش کنید');
    await page.getByText('QEV-1001-1').waitFor();
    await press('بازگشت');

    await page.getByLabel('امتیاز من: 225').waitFor();
    await openTab('جوایز من');
    await page.getByText('کد تخفیف کارمزد صرافی آوند').locator('visible=true').first().waitFor();
    await openTab('تراکنش‌ها');
    for (const task of ['حضور روزانه', 'یک هفته همراهی']) await page.getByText(task).last().waitFor();
  },
);
