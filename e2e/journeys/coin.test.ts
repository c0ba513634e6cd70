/*
 * Follows a visitor through the page of a coin: opened from the market, used to convert, voted on
 * after signing in, and left for its markets or for another coin. Each step waits for a heading,
 * which tells that navigation has arrived.
 */
import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';
import { signIn, typeAmount } from '../steps.ts';

/**
 * Takes the last match, as a screen opened on top of another can leave the earlier one's heading
 * in the page.
 */
const title = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true }).last();

const readAmount = async (field: Locator) => Number((await field.inputValue()).replaceAll(',', ''));

journey(
  'open a coin from the market, convert both ways, and sign in to vote',
  { stored: settled('fa'), at: '/' },
  async (page) => {
    await page.getByText('BTC', { exact: true }).last().click();
    await title(page, 'بیت‌کوین (BTC)').waitFor();

    const coins = page.getByRole('textbox', { name: 'BTC واحد' });
    const dollars = page.getByRole('textbox', { name: 'دلار' });
    await typeAmount(coins, '۱۲٫۵');
    assert.equal(await coins.inputValue(), '12.5');
    await page.getByRole('button', { name: 'دلار', exact: true }).last().click();
    const worth = await readAmount(dollars);
    // Holds for any price above $1, and the check below for any above $100, so moving prices do
    // not break them.
    assert.ok(worth > 12.5, `12.5 bitcoin are worth $${worth}`);
    await dollars.fill('۱۰۰');
    const bought = await readAmount(coins);
    assert.ok(bought > 0 && bought < 1, `$100 buy ${bought} bitcoin`);

    await page.getByRole('button', { name: 'صعودی' }).click();
    await signIn(page);
    await title(page, 'بیت‌کوین (BTC)').waitFor();
    // The guest's press led only to the sign-in, so the vote is pressed again.
    await page.getByRole('button', { name: 'صعودی' }).click();
    await page.getByText('نظر شما ثبت شد').waitFor();
    await page.getByRole('button', { name: 'صعودی' }).waitFor({ state: 'detached' });

    await page.getByRole('button', { name: 'مشاهده همه بازارها' }).click();
    await title(page, 'بازارهای بیت‌کوین').waitFor();
    await page.getByRole('button', { name: 'بازگشت' }).last().click();
    await title(page, 'بیت‌کوین (BTC)').waitFor();
  },
);

journey(
  'follow a warning to another coin, which comes at the second try, and go back',
  { stored: settled('fa'), at: '/?open=CoinDetail&idOrSlug=solana' },
  async (page) => {
    await title(page, 'سولانا (SOL)').waitFor();
    // Ordered before the link is followed, so that the other coin's first request fails and the
    // button to try again appears.
    await backend('answers', { path: '/app/api/v1/pub/market/20', status: 400 });
    await page.getByText('بخشی از کاربران به شبکه سویی').click();
    await page.getByRole('button', { name: 'دوباره تلاش کنید' }).click();
    await title(page, 'سویی (SUI)').waitFor();
    await page.getByRole('button', { name: 'بازگشت' }).last().click();
    // Waits until the second coin has left the page; the first one's heading could otherwise be
    // found beneath it.
    await title(page, 'سویی (SUI)').waitFor({ state: 'detached' });
    await title(page, 'سولانا (SOL)').waitFor();
  },
);
