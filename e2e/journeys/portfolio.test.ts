import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';
import { leaveApp, sheet, signIn, typePin } from '../steps.ts';

const PORTFOLIOS = '/app/api/v1/portfolio';
/** For so many milliseconds a button takes no other press. */
const DOUBLE_TAP = 500;

const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).locator('visible=true');
const press = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).locator('visible=true').last().click();

const openPortfolio = async (page: Page, user?: string) => {
  await signIn(page, 'en', user);
  await page.getByRole('tab', { name: 'Portfolio' }).click();
};

journey(
  'record a purchase and a sale, correct them, and see every sum follow',
  { stored: settled('en'), at: '/?open=Login' },
  async (page) => {
    await openPortfolio(page, '۰۹۱۲۰۰۰۰۰۰۲');
    await press(page, 'Add Portfolio');
    await sheet(page, 'Add Portfolio').getByLabel('Portfolio Name').fill('Savings');
    await press(sheet(page, 'Add Portfolio'), 'Save');
    await press(page, 'Add first transaction');
    await shown(page, 'Bitcoin').first().click();
    await press(page, 'Unit');
    await page.getByLabel('Total Buy').fill('2');
    await page.getByLabel('Buy Price').fill('100');

    // what was typed survives a failure and a new sign-in, and two presses record one purchase
    await backend('expire', { refresh: true });
    await press(page, 'Add Transaction');
    await page.getByTestId('toast').getByRole('button', { name: 'Log in' }).click();
    await page.getByTestId('toast').getByRole('button').waitFor({ state: 'detached' });
    await signIn(page, 'en', '۰۹۱۲۰۰۰۰۰۰۲');
    await page.getByRole('button', { name: 'Add Transaction' }).last().dblclick();
    await shown(page, '2 BTC').waitFor();

    await press(page, 'Operation, Bitcoin');
    await press(sheet(page, 'Operation'), 'Add Transaction');
    await press(page, 'Sell');
    await press(page, /Total Balance/);
    await press(page, 'Add Transaction');
    await shown(page, '0 BTC').waitFor();

    await page.getByRole('button', { name: /^Bitcoin/ }).click();
    await shown(page, 'Sell (2 BTC)').waitFor();
    await shown(page, '$200').waitFor();
    await page.getByRole('button', { name: 'Edit Transaction' }).last().click();
    await page.getByLabel('Total Buy').fill('3');
    await press(page, 'Edit Transaction');
    await shown(page, '$300').waitFor();
    await page.getByRole('button', { name: 'Delete Transaction' }).first().click();
    await press(sheet(page, 'Delete Transaction'), 'Delete');
    await shown(page, 'Sell (2 BTC)').waitFor({ state: 'detached' });
    await press(page, 'Back');
    await shown(page, '3 BTC').waitFor();
  },
);

journey(
  'a purchase whose answer is lost is recorded once, as it was corrected',
  { stored: settled('en'), at: '/?open=Login' },
  async (page) => {
    await openPortfolio(page);
    await press(page, 'Operation, Bitcoin');
    await shown(page, 'Delete Coin').waitFor();
    await press(page, 'Add Transaction');
    await press(page, 'Unit');
    const amount = page.getByLabel('Total Buy');
    await amount.fill('70');
    const transactions = `**${PORTFOLIOS}/*/assets/*/transactions`;
    await page.route(transactions, async (route) => {
      if (route.request().method() === 'POST') {
        await route.fetch();
        // what is being sent takes no change
        await page.getByRole('textbox').waitFor({ state: 'detached' });
        await page.waitForTimeout(DOUBLE_TAP);
        await route.abort();
      } else await route.fulfill({ status: 503, headers: { 'Access-Control-Allow-Origin': '*' } });
    });
    await press(page, 'Add Transaction');
    await shown(page, /^We could not find out whether it was sent/).waitFor();

    await page.unroute(transactions);
    await amount.fill('7');
    await press(page, 'Add Transaction');
    await page.getByRole('button', { name: /^Bitcoin/ }).click();
    await shown(page, 'Buy (7 BTC)').waitFor();
    assert.equal(await shown(page, /^Buy \(70? BTC\)/).count(), 1);
  },
);

journey(
  'switch to another portfolio, rename and delete it',
  { stored: settled('en'), at: '/?open=Login' },
  async (page) => {
    await openPortfolio(page);
    // one that fails leaves the way back to the others
    await backend('answers', { path: `${PORTFOLIOS}/p-tryout`, times: 1, status: 500 });
    await press(page, /^Portfolios List, پس‌انداز بلندمدت/);
    await press(page, 'سبد آزمایشی');
    await shown(page, "Couldn't load your portfolio").waitFor();
    await press(page, /^Portfolios List, سبد آزمایشی/);
    await press(page, 'پس‌انداز بلندمدت');
    await shown(page, 'Bitcoin').waitFor();
    await press(page, /^Portfolios List, پس‌انداز بلندمدت/);
    await press(sheet(page, 'Portfolios List'), 'سبد آزمایشی');
    await shown(page, 'Notcoin').waitFor();

    await press(page, 'Edit Portfolio');
    const name = sheet(page, 'Edit Portfolio').getByLabel('Portfolio Name');
    await name.fill('Another');
    // whoever closes the sheet gives up what was typed there; a page that opens only covers it
    await page.keyboard.press('Escape');
    await name.waitFor({ state: 'detached' });
    await press(page, 'Edit Portfolio');
    assert.equal(await name.inputValue(), 'سبد آزمایشی');
    await name.fill('Tryout');
    await page.evaluate(() => window.qevloraLink?.('qevlora://openWidget/no-chat'));
    await name.waitFor({ state: 'detached' });
    await page.goBack();
    await press(sheet(page, 'Edit Portfolio'), 'Save');
    await page.getByRole('button', { name: 'Portfolios List, Tryout' }).waitFor();

    await press(page, 'Edit Portfolio');
    await press(sheet(page, 'Edit Portfolio'), 'Delete');
    await press(sheet(page, 'Delete Portfolio'), 'Delete');
    await page.getByRole('button', { name: /^Portfolios List, پس‌انداز بلندمدت/ }).waitFor();
  },
);

journey('the lock of the portfolio covers it alone', { stored: settled('en'), at: '/?open=Login' }, async (page) => {
  await openPortfolio(page);
  await press(page, 'Operation, Bitcoin');
  await shown(page, 'Delete Coin').waitFor();
  await page.evaluate(() => localStorage.setItem('qevlora\\lock_type', 'portfolio'));
  await leaveApp(page);
  await shown(page, 'Enter your pincode').waitFor();
  await shown(page, 'Delete Coin').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Operation, Bitcoin' }).waitFor({ state: 'detached' });

  await page.getByRole('tab', { name: 'Market' }).click();
  await shown(page, 'Enter your pincode').waitFor({ state: 'detached' });
});

journey(
  'the lock of the portfolio covers its pages above the tab too, and keeps what was typed there',
  { stored: settled('en'), at: '/?open=Login' },
  async (page) => {
    await openPortfolio(page);
    await page.goto(new URL('/?open=Lock', page.url()).href);
    await page.getByRole('switch', { name: 'Pincode' }).click();
    await typePin(page, '1234');
    await typePin(page, '1234');
    await press(page, 'Lock Portfolio');

    await page.goto(new URL('/', page.url()).href);
    await page.getByRole('tab', { name: 'Portfolio' }).click();
    await typePin(page, '1234');
    await page.getByRole('button', { name: /^Bitcoin/ }).click();
    await page.getByRole('button', { name: 'Edit Transaction' }).first().click();
    const amount = page.getByLabel('Total Buy');
    await amount.fill('7');

    await leaveApp(page);
    await shown(page, 'Enter your pincode').waitFor();
    await page.getByRole('textbox').waitFor({ state: 'detached' });
    await typePin(page, '1234');
    assert.equal(await amount.inputValue(), '7');
  },
);
