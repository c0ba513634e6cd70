/*
 * Exercises both calculators in the browser: the converter between two assets, and the one that
 * shows what past purchases have become. Prices come from the back-end, so apart from sums that
 * were typed in, the checks compare magnitudes rather than exact results. The second journey runs
 * once per language, driven by a table of labels and inputs.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';
import { typeAmount } from '../steps.ts';

const amount = (page: Page, symbol: string) => page.getByRole('textbox', { name: `${symbol} واحد` });

/**
 * Removes the thousands separators, which Number would turn into NaN. An empty field reads as 0
 * and so fails the comparisons below.
 */
const readAmount = async (page: Page, symbol: string) =>
  Number((await amount(page, symbol).inputValue()).replaceAll(',', ''));

journey(
  'convert both ways, swap, choose another asset, and find it all again after a restart',
  { stored: settled('fa'), at: '/?open=Calculator&showHeader=true' },
  async (page) => {
    await typeAmount(amount(page, 'BTC'), '۱۲٫۵');
    assert.equal(await amount(page, 'BTC').inputValue(), '12.5');
    assert.ok((await readAmount(page, 'ETH')) > 12.5);

    // Typing into the second field reverses the direction: now the bitcoin amount is the computed
    // one.
    await typeAmount(amount(page, 'ETH'), '۱۰');
    const bitcoin = await readAmount(page, 'BTC');
    assert.ok(bitcoin > 0 && bitcoin < 10, `10 ether are worth ${bitcoin} bitcoin`);

    await page.getByRole('button', { name: 'جابه‌جایی دو دارایی' }).click();
    // The order of the text fields in the page shows the swap: ETH now comes first and keeps the
    // 10 that was typed.
    assert.equal(await page.getByRole('textbox').first().getAttribute('aria-label'), 'ETH واحد');
    assert.equal(await amount(page, 'ETH').inputValue(), '10');

    await page.getByRole('button', { name: 'انتخاب دارایی BTC' }).click();
    await page
      .getByRole('button', { name: /Tether/ })
      .first()
      .click();
    await amount(page, 'USDT').waitFor();
    assert.ok((await readAmount(page, 'USDT')) > 10);

    await page.reload();
    await amount(page, 'USDT').waitFor();
    // Only the typed amount is compared exactly; the computed one may follow the price.
    assert.equal(await amount(page, 'ETH').inputValue(), '10');
  },
);

/**
 * Both dates are the same day: 5 Ordibehesht 1403 in the Persian calendar is 24 April 2024. The
 * keys of `date` are the accessible names of the fields, so they have to match the labels on the
 * screen.
 */
const forms = {
  fa: {
    date: { سال: '1403', ماه: '2', روز: '5' },
    bought: 'حجم خریداری شده:',
    invested: 'حجم سرمایه‌گذاری:',
    monthly: /^خرید ماهانه/,
    monthlyAmount: '۵۰۰۰۰۰۰',
    usd: 'دلار',
    tryAgain: 'دوباره تلاش کنید',
  },
  en: {
    date: { Year: '2024', Month: '4', Day: '24' },
    bought: 'Invested Value:',
    invested: 'Total Investment:',
    monthly: 'DCA Amount',
    monthlyAmount: '0.5',
    usd: 'USD',
    tryAgain: 'Try again',
  },
};

/** The line of the result that names the money spent. */
const invested = (page: Page, title: string) => page.getByText(title, { exact: true }).locator('..');

for (const language of ['fa', 'en'] as const) {
  const form = forms[language];
  journey(
    `see what a past purchase and monthly ones have become (${language})`,
    { stored: settled(language), at: '/?open=Calculator&showHeader=true&initScreen=Roi' },
    async (page) => {
      await page.getByRole('button', { name: /BTC$/ }).waitFor();
      await page.getByRole('button', { name: form.usd, exact: true }).first().click();
      await page.getByRole('textbox', { name: form.bought }).fill('100');
      const total = invested(page, form.invested);
      await total.getByText('$100').waitFor();

      // Set before the date changes, since the new date is what makes the app ask for the chart
      // again. Twenty failures leave room for repeated requests, so the error stays until the
      // reset.
      await backend('answers', { path: '/app/api/v1/pub/market/chart/coin', status: 400, times: 20 });
      for (const [name, text] of Object.entries(form.date)) {
        await page.getByRole('textbox', { name, exact: true }).fill(text);
      }
      const tryAgain = page.getByRole('button', { name: form.tryAgain });
      await tryAgain.waitFor();
      await total.getByText('—').waitFor();
      // The back-end has to recover before the button is pressed, or the second try would fail
      // too.
      await backend('reset');
      await tryAgain.click();
      await total.getByText('$100').waitFor();

      await page.getByRole('textbox', { name: form.monthly }).fill(form.monthlyAmount);
      // Exact, because a new total such as $100,250 also contains "$100" and would keep a looser
      // match on the page.
      await total.getByText('$100', { exact: true }).waitFor({ state: 'detached' });
      const spent = await total.getByText('$').innerText();
      assert.ok(Number(spent.replace(/[$,]/g, '')) > 100, `$100 and the monthly purchases are ${spent}`);
    },
  );
}
