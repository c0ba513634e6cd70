/*
 * Runs three separate journeys in a browser through the exchange list, the rating of an exchange,
 * its pairs and the list of gold platforms. Each starts from stored settings and an address that
 * opens a list at once. Failures are staged with `backend('answers', …)` just before the press
 * that meets them, so those calls have to stay in front of their presses. Progress is measured by
 * waiting for texts, headings and links, not by pauses.
 */
import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';
import { scrollTo, sheet, signIn } from '../steps.ts';

const title = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true }).first();
/**
 * Takes the last match in document order, since Playwright refuses to click a locator that matches
 * several elements. `exact` matters only for string names; it has no effect on a pattern.
 */
const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).last();

journey(
  'find an exchange, rate it after signing in, change the rating, and search its pairs',
  { stored: settled('fa'), at: '/?open=HomeExchangesList' },
  async (page) => {
    await button(page, 'ایرانی').click();
    await button(page, 'بررسی نیلگون').click();
    // A locator is looked up anew at each use, so this one serves both before and after the
    // sign-in.
    const rate = button(page, 'مشاهده و ثبت امتیاز این صرافی');
    await rate.click();
    await signIn(page);

    await rate.click();
    const stars = sheet(page, 'امتیاز کاربران');
    await button(stars, 'ثبت امتیاز ۴ از ۵').click();
    await page.getByText('امتیاز شما ثبت شد.').waitFor();
    await page.getByText('۴ از ۵', { exact: true }).waitFor();
    // the stars of a rating that fails go out again
    await backend('answers', { method: 'POST', path: '/app/api/v1/exchanges/20/rate', status: 500 });
    await button(stars, 'ثبت امتیاز ۱ از ۵').click();
    await page.getByText('۴ از ۵ انتخاب شد').waitFor();
    await button(stars, 'ثبت امتیاز ۲ از ۵').click();
    await page.getByText('۲ از ۵', { exact: true }).waitFor();
    // the phone's back button
    await page.keyboard.press('Escape');

    await button(page, 'جفت‌ارزها').click();
    await page.getByRole('textbox', { name: 'جستجو در جفت‌ارزها' }).fill('ethereum');
    // The Bitcoin link has to go first: an Ethereum link alone could also be found in the
    // unfiltered list.
    await page.getByRole('link', { name: /^Bitcoin/ }).waitFor({ state: 'detached' });
    await page.getByRole('link', { name: 'Ethereum ETH/IRT' }).waitFor();
  },
);

journey(
  'open an exchange that comes at the second try',
  { stored: settled('en'), at: '/?open=HomeExchangesList' },
  async (page) => {
    await backend('answers', { path: '/app/api/v1/pub/exchanges/79', status: 400 });
    await button(page, 'Review Avand').click();
    await page.getByText('Unable to load this exchange.').waitFor();
    // The staged 400 is used up by the first request, so this second one gets the real exchange.
    await button(page, 'Try again').click();
    await title(page, 'Avand').waitFor();
  },
);

journey(
  'browse the gold platforms to the end and look at what the last one trades',
  { stored: settled('en'), at: '/?open=HomeGoldPlatformsList' },
  async (page) => {
    const last = button(page, 'Review Goharnama');
    await scrollTo(page, last);
    await last.click();
    await title(page, 'Goharnama').waitFor();
    const phone = page.getByRole('link', { name: /^Phone/ });
    assert.equal(await phone.getAttribute('aria-label'), 'Phone 021-91001051');
    await button(page, /^18K Gold \(gram\)/).click();
    await title(page, '18K Gold (gram) (XAU18)').waitFor();
  },
);
