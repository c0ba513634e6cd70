import type { Locator, Page } from 'playwright-core';

const signInTexts = {
  fa: { address: 'ایمیل یا شماره موبایل', code: 'کد فعال‌سازی', send: 'ورود به حساب' },
  en: { address: 'Mobile or Email', code: 'Activation code', send: 'Log in' },
};

type Language = keyof typeof signInTexts;

export const askForCode = async (page: Page, language: Language = 'fa') => {
  const { address, send } = signInTexts[language];
  await page.getByLabel(address).fill('۰۹۱۲۰۰۰۰۰۰۱');
  await page.getByRole('button', { name: send }).click();
};

export const enterCode = async (page: Page, code: string, language: Language = 'fa') => {
  const texts = signInTexts[language];
  await page.getByLabel(texts.code).fill(code);
  await page.getByRole('button', { name: texts.send }).click();
};

/** From the sign-in page to wherever it leads. */
export const signIn = async (page: Page, language?: Language) => {
  await askForCode(page, language);
  await enterCode(page, '12345', language);
};

/** Turns the wheel until the target has come: long lists load as they are read. */
export const scrollTo = async (page: Page, target: Locator, distance = 600) => {
  const shown = target.locator('visible=true').first();
  const end = Date.now() + 60_000;
  await page.mouse.move(195, 500);
  while (!(await shown.count()) && Date.now() < end) {
    await page.mouse.wheel(0, distance);
    // the next frame: the list draws and asks for more as it moves
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await shown.waitFor();
};
