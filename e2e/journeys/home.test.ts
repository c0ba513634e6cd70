/*
 * Checks the home page: live prices, the copy shown without a backend, a market list that fails,
 * and the drawer with its language, theme and sliding menu. The journeys share no state, and each
 * begins with stored Persian settings. Reloads are the main tool, because what is still there
 * after one must have been kept outside the page's memory.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { app, backend, journey, settled } from '../journey.ts';
import { coinRow } from '../steps.ts';

/**
 * Waits until the row's text differs from what it was at the call. The text is read before the
 * handle is taken, so a change between the two ends the wait at once instead of being missed. The
 * handle stays with one element: a row that is replaced, not updated, would keep its old text and
 * the wait would time out.
 */
const changes = async (page: Page, name: string) => {
  const shown = await coinRow(page, name).innerText();
  const element = await coinRow(page, name).elementHandle();
  await page.waitForFunction(([cell, text]) => (cell as HTMLElement).innerText !== text, [element, shown] as const);
};

journey('the market moves, and is still there without a network', { stored: settled('fa') }, async (page, context) => {
  await changes(page, 'BTC');
  await page.getByText('صرافی‌های ارز دیجیتال').scrollIntoViewIfNeeded();
  await page.getByText('نیلگون').waitFor();

  // Comes only after prices and exchanges have been seen, so there is something to show again.
  // Just the backend's addresses are cut off; the reload still gets the page itself.
  await context.route(`${app.backend}/**`, (route) => route.abort());
  await page.reload();
  await coinRow(page, 'BTC').waitFor();
  await page.getByText(/اطلاعات قبلی نمایش داده می‌شود/).waitFor();
  await page.getByText('نیلگون').waitFor();

  await context.unroute(`${app.backend}/**`);
  await page.reload();
  // A row alone could be the kept copy; a price that moves shows that the connection is back.
  await changes(page, 'BTC');
});

journey('a market that fails leaves the rest alone and can be asked again', { stored: settled('fa') }, async (page) => {
  await coinRow(page, 'BTC').waitFor();
  // Staged before the tab is pressed, as that press sends the request. With `times: 1` the retry
  // below gets through.
  await backend('answers', { method: 'GET', path: '/app/api/v1/pub/commodity', times: 1, status: 400 });
  await page.getByRole('tab', { name: 'طلا و سکه' }).click();
  await page.getByText('دریافت فهرست بازار ناموفق بود.').waitFor();
  await page.getByText('ترس و طمع بازار').waitFor();
  await page.getByRole('button', { name: 'دوباره تلاش کنید' }).click();
  await coinRow(page, 'انس جهانی طلا').click();
  await coinRow(page, 'انس جهانی طلا').waitFor({ state: 'hidden' });
});

journey('the drawer changes language and theme', { stored: settled('fa') }, async (page) => {
  await page.getByRole('button', { name: 'ورود به حساب' }).first().click();
  await page.getByRole('button', { name: 'تاریک' }).click();
  await page.getByRole('button', { name: 'English' }).click();
  await page.getByText('Crypto exchanges').waitFor();
  await page.reload();
  const title = page.getByText('Crypto exchanges');
  // Read after the reload, so light text here means that the dark theme was kept along with the
  // language.
  const textColor = await title.evaluate((element) => getComputedStyle(element).color);
  assert.equal(textColor, 'rgb(245, 245, 245)');
  await page.getByRole('button', { name: 'Market view' }).click();
  await page.getByRole('button', { name: 'Market view' }).waitFor({ state: 'hidden' });
});

journey(
  'the menu slides in where it belongs, whatever gets the focus meanwhile',
  { stored: settled('fa'), moves: true },
  async (page) => {
    await page.getByRole('button', { name: 'ورود به حساب' }).click();
    await page.getByRole('button', { name: 'قوانین و مقررات' }).focus();
    // Focusing an element makes the browser scroll it into view, which could push the whole
    // document sideways while the menu is still outside. In a right-to-left page such a shift
    // gives a negative number, so the check is for exactly 0.
    assert.equal(await page.evaluate(() => document.scrollingElement?.scrollLeft), 0);
  },
);
