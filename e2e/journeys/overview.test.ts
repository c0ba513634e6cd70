import type { Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';

/** Lists are as long as their servers have pages: the wheel turns until the row has come. */
const scrollTo = async (page: Page, name: string | RegExp, distance = 600) => {
  await page.mouse.move(195, 500);
  const target = page.getByRole('button', { name }).locator('visible=true');
  for (let turns = 0; turns < 60 && !(await target.count()); turns++) {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(100);
  }
  await target.first().waitFor();
};

journey('from the overview to all winners, past a part that fails', { stored: settled('fa') }, async (page) => {
  await backend('answers', { path: '/app/api/v1/pub/market/network-fee', status: 500 });
  await page.getByRole('button', { name: 'نمای بازار', exact: true }).click();
  await page.getByText('دامیننس بیت‌کوین').last().waitFor();
  await page.getByRole('button', { name: 'دوباره تلاش کنید' }).click();
  await page.getByText('sat/vB').waitFor();

  await page.getByRole('tab', { name: 'شاخص‌ها' }).click();
  await page.getByText('سایر ارزها').waitFor();

  await page.getByRole('tab', { name: 'ارزها', exact: true }).click();
  await page.getByRole('button', { name: 'بیشترین رشد' }).click();
  await page.getByRole('button', { name: 'مشاهده همه', exact: true }).click();
  await page.getByRole('heading', { name: 'برندگان بازار' }).last().waitFor();
  // the preview shows five: the sixth coin is on the full list only
  await page.getByText('%', { exact: false }).locator('visible=true').nth(6).waitFor();
});

const categories = { stored: settled('en'), at: '/?open=HomeCategoriesList' };

journey('through the categories to the last one, and into one of them', categories, async (page) => {
  await page.getByRole('button', { name: 'Layer 1' }).waitFor();
  await scrollTo(page, /^Coming Soon/);
  await page.getByRole('button', { name: 'Coming Soon' }).click();
  await page.getByText('There are no items to display!').waitFor();
  await page.goBack();

  await page.getByRole('button', { name: 'Retired Coins' }).waitFor();
  await page.mouse.wheel(0, -9000);
  await page.getByRole('button', { name: 'Layer 1' }).click();
  await page.getByRole('button', { name: 'Bitcoin', exact: true }).waitFor();
  await page.getByRole('button', { name: '#', exact: true }).click();
  await page.getByRole('button', { name: 'Bitcoin', exact: true }).waitFor({ state: 'detached' });
  await page.mouse.wheel(0, 1500);
  // the column titles stay where the figures have scrolled away
  await page.getByRole('button', { name: '#', exact: true }).last().click();
  await scrollTo(page, /^Bitcoin$/, -600);
});
