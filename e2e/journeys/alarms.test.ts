/*
 * Takes one price alarm through its whole life: created after signing in, opened and saved
 * unchanged, switched off, looked up after a fresh load, and deleted. A single locator for its row
 * serves throughout, because it is looked up anew at every use.
 */
import assert from 'node:assert/strict';

import { journey, settled } from '../journey.ts';
import { sheet, signIn } from '../steps.ts';

journey(
  'sets an alarm for a fall, finds it unchanged, switches it off and deletes it',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await page.getByRole('button', { name: 'هشدار قیمت', exact: true }).click();
    await page.getByRole('button', { name: 'افزودن هشدار قیمت' }).click();
    await page.getByText('Solana').click();
    await page.getByRole('button', { name: '٪ تغییر' }).click();
    await page.getByRole('button', { name: 'افت بیشتر از:' }).click();
    await page.getByRole('textbox', { name: '٪ تغییر' }).fill('۲٫۵');
    await page.getByRole('button', { name: 'افزودن هشدار', exact: true }).click();

    // back on the list, the new one stands at its end
    const row = page.getByRole('button', { name: 'SOL تغییر ۲۴ ساعته: -2.5%' });
    await row.click();
    // The amount typed in Persian digits comes back in Latin ones and without a sign; the fall
    // shows only in the row's label, as -2.5%.
    assert.equal(await page.getByRole('textbox', { name: '٪ تغییر' }).inputValue(), '2.5');
    await page.getByRole('button', { name: 'ویرایش هشدار' }).click();
    await page.getByText('هشدار با موفقیت ویرایش شد').waitFor();

    // Listening starts before the click, and the page is left only after the reply; loading a new
    // address earlier could cancel the request.
    const saved = page.waitForResponse((reply) => reply.request().method() === 'PATCH');
    await page.getByRole('switch', { name: 'SOL' }).last().click();
    await saved;
    await page.goto(new URL('/', page.url()).href);
    await page.getByRole('button', { name: 'هشدار قیمت', exact: true }).click();
    await page.getByRole('switch', { name: 'SOL', checked: false }).waitFor();

    await row.click();
    await page.getByRole('button', { name: 'حذف هشدار' }).click();
    await sheet(page, 'حذف').getByRole('button', { name: 'بله' }).click();
    await row.waitFor({ state: 'detached' });
  },
);
