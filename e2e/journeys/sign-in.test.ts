import type { Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';

const askForCode = async (page: Page) => {
  await page.getByLabel('ایمیل یا شماره موبایل').fill('۰۹۱۲۰۰۰۰۰۰۱');
  await page.getByRole('button', { name: 'ورود به حساب' }).click();
};

const enterCode = async (page: Page, code: string) => {
  const field = page.getByLabel('کد فعال‌سازی');
  await field.clear();
  // at a person's speed: the button takes no second press within half a second
  await field.pressSequentially(code, { delay: 120 });
  await page.getByRole('button', { name: 'ورود به حساب' }).click();
};

journey(
  'sign in with a code, stay signed in, and change the name',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await askForCode(page);
    await enterCode(page, '۱۱۱۱۱');
    await page.getByText('کد وارد شده درست نیست').waitFor();
    await enterCode(page, '۱۲۳۴۵');
    await page.getByRole('tab', { name: 'بازار' }).waitFor();

    await page.goto(new URL('/?open=EditProfile', page.url()).href);
    const name = page.getByLabel('نام کاربری');
    await name.fill('سارا کریمی');
    await page.getByRole('button', { name: 'ذخیره اطلاعات' }).click();
    await page.getByText('نام کاربری با موفقیت ثبت شد').waitFor();
    await page.reload();
    await page.waitForFunction(() => document.querySelector('input')?.value === 'سارا کریمی');
  },
);

journey(
  'keep a typed name while a new sign-in is needed',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await askForCode(page);
    await enterCode(page, '12345');
    await page.getByRole('tab', { name: 'بازار' }).waitFor();
    await page.goto(new URL('/?open=EditProfile', page.url()).href);
    await page.getByLabel('نام کاربری').fill('سارا کریمی');
    await backend('expire', { refresh: true });
    await page.getByRole('button', { name: 'ذخیره اطلاعات' }).click();

    await page.getByRole('button', { name: 'ورود به حساب' }).click();
    await page.getByText('دوباره وارد حساب خود شوید').waitFor({ state: 'detached' });
    await askForCode(page);
    await enterCode(page, '12345');
    await page.getByRole('button', { name: 'ذخیره اطلاعات' }).click();
    await page.getByText('نام کاربری با موفقیت ثبت شد').waitFor();
  },
);
