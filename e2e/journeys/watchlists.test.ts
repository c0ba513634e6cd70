import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { journey, settled } from '../journey.ts';
import { sheet, signIn } from '../steps.ts';

/** The guide to the handles would lie over the list. */
const stored = { ...settled('fa'), watchlist_drag_guide_seen: '1' };

const names = ['Bitcoin', 'Ethereum', 'Tether', 'Solana'];

const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).last();

const myLists = (page: Page) => sheet(page, 'لیست‌های تحت‌نظر من');

const nextFrame = (page: Page) => page.evaluate(() => new Promise(requestAnimationFrame));

/** The coins from top to bottom. */
const readOrder = (page: Page) =>
  page
    .getByLabel(/^جابه‌جایی /)
    .evaluateAll((handles) =>
      handles
        .toSorted((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
        .map((handle) => handle.getAttribute('aria-label')?.replace('جابه‌جایی ', '')),
    );

const waitForOrder = async (page: Page, order: string[]) => {
  const end = Date.now() + 15_000;
  while (String(await readOrder(page)) !== String(order) && Date.now() < end) {
    await nextFrame(page);
  }
  assert.deepEqual(await readOrder(page), order);
};

/** Holds the coin's handle and moves it by so many rows. */
const drag = async (page: Page, name: string, rows: number) => {
  const handle = page.getByLabel(`جابه‌جایی ${name}`, { exact: true });
  // waits until the page stands still
  await handle.hover();
  const box = await handle.boundingBox();
  assert.ok(box);
  await page.mouse.down();
  // the time of a grip
  await page.waitForTimeout(300);
  for (let step = 1; step <= 20; step++) {
    await page.mouse.move(box.x + box.width / 2, box.y + (0.5 + (rows * step) / 20) * box.height);
    await nextFrame(page);
  }
  await page.mouse.up();
};

journey(
  'makes a watchlist, puts it in order by hand, finds it so again and deletes it',
  { stored, at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await button(page, 'تحت‌نظر').click();
    await button(page, 'دیده‌بان من').click();
    await button(myLists(page), 'ساخت لیست جدید').click();
    await page.getByRole('textbox', { name: 'نام لیست' }).fill('بلندمدت');
    await button(page, 'ذخیره تغییرات').click();

    await button(page, 'بلندمدت').waitFor();
    await button(page, 'افزودن ارز').click();
    for (const name of names) await button(page, name).click();
    await button(page, 'افزودن ارز').click();
    await waitForOrder(page, names);

    await drag(page, 'Solana', -3);
    const order = ['Solana', 'Bitcoin', 'Ethereum', 'Tether'];
    await waitForOrder(page, order);
    await button(page, 'قیمت').click();
    await waitForOrder(page, ['Tether', 'Solana', 'Ethereum', 'Bitcoin']);

    // the order is still to be sent
    const saved = page.waitForResponse(/items\/order$/);
    await button(page, 'بازگشت').click();
    await saved;
    await page.goto(new URL('/?open=MyWatchList', page.url()).href);
    await button(page, 'دیده‌بان من').click();
    await button(myLists(page), 'بلندمدت').click();
    await waitForOrder(page, order);

    await button(page, 'تنظیمات').click();
    await button(page, 'حذف لیست تحت‌نظر').click();
    await button(sheet(page, 'حذف'), 'بله').click();
    await button(page, 'دیده‌بان من').click();
    await button(myLists(page), 'فقط بیت‌کوین').waitFor();
    await button(page, 'بلندمدت').waitFor({ state: 'detached' });
  },
);

journey(
  'likes a public watchlist and copies it under a name of its own',
  { stored, at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await button(page, 'تحت‌نظر').click();
    await button(page, 'تحت‌نظر کاربران').click();
    await page.getByRole('textbox', { name: 'جستجو' }).fill('Blue');
    await button(page, 'My long-term bag').waitFor({ state: 'detached' });
    await button(page, 'Blue chips').click();

    await button(page, /^پسندیدن/).click();
    await page.getByRole('button', { name: /^پسندیدن/, pressed: true }).waitFor();
    await button(page, 'کپی کردن لیست').click();
    const name = page.getByRole('textbox', { name: 'نام لیست' });
    assert.equal(await name.inputValue(), 'Blue chips');
    await name.fill('آبی');
    await button(page, 'ساخت').click();
    await page.getByText('لیست تحت‌نظر با موفقیت ساخته شد').waitFor();

    await page.goto(new URL('/?open=MyWatchList', page.url()).href);
    await button(page, 'دیده‌بان من').click();
    await button(myLists(page), 'آبی').click();
    await page
      .getByLabel(/^جابه‌جایی /)
      .first()
      .waitFor();
  },
);
