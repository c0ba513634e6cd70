import type { Locator, Page } from 'playwright-core';

const signInTexts = {
  fa: { address: 'ایمیل یا شماره موبایل', code: 'کد فعال‌سازی', send: 'ورود به حساب' },
  en: { address: 'Mobile or Email', code: 'Activation code', send: 'Log in' },
};

type Language = keyof typeof signInTexts;

/** A user with some of everything. */
const USER = '۰۹۱۲۰۰۰۰۰۰۱';

export const askForCode = async (page: Page, language: Language = 'fa', user = USER) => {
  const { address, send } = signInTexts[language];
  await page.getByLabel(address).fill(user);
  await page.getByRole('button', { name: send }).click();
};

export const enterCode = async (page: Page, code: string, language: Language = 'fa') => {
  const texts = signInTexts[language];
  await page.getByLabel(texts.code).fill(code);
  await page.getByRole('button', { name: texts.send }).click();
};

/** From the sign-in page to wherever it leads. */
export const signIn = async (page: Page, language?: Language, user?: string) => {
  await askForCode(page, language, user);
  await enterCode(page, '12345', language);
};

/** A coin's row, which also says its price and change. */
export const coinRow = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, `) }).first();

/** Turns the wheel until the target has come: long lists load as they are read. */
export const scrollTo = async (page: Page, target: Locator, distance = 600) => {
  const shown = target.locator('visible=true').first();
  const nextFrame = () => page.evaluate(() => new Promise(requestAnimationFrame));
  // not drawn only: lists hold rows beyond their edges, too, and take them away when they have come to rest
  const isOnScreen = () =>
    shown.evaluateAll(
      ([found]) =>
        new Promise<boolean>((resolve) => {
          if (!found) return resolve(false);
          const observer = new IntersectionObserver(([entry]) => {
            observer.disconnect();
            resolve(entry?.isIntersecting === true);
          });
          return observer.observe(found);
        }),
    );
  // a list that moves draws rows for a moment in the place of others
  const hasCome = async () => {
    for (let frame = 0; frame < 3; frame++) {
      if (!(await isOnScreen())) return false;
      await nextFrame();
    }
    return true;
  };
  const end = Date.now() + 60_000;
  await page.mouse.move(195, 500);
  while (!(await hasCome()) && Date.now() < end) {
    await page.mouse.wheel(0, distance);
    // the list draws and asks for more as it moves
    await nextFrame();
  }
  await shown.waitFor();
};

/** Types an amount key by key in place of the one that stands there. */
export const typeAmount = async (field: Locator, text: string) => {
  await field.fill('');
  // the browser selects what a field holds just after the focus: the second key would take the first one's place
  await field.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
  await field.pressSequentially(text);
};

export const typePin = async (page: Page, pin: string) => {
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
  // the keypad takes nothing more until the PIN has been compared
  await page.getByLabel('4 / 4').waitFor({ state: 'detached' });
};

/** The browser tells the page only when its tab is covered. */
const showTab = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** To another app. */
export const leaveApp = (page: Page) => showTab(page, 'hidden');
export const returnToApp = (page: Page) => showTab(page, 'visible');

/** The sheet or modal of this title. Steps in it start from here, for buttons below are often named alike. */
export const sheet = (page: Page, title: string) =>
  page.getByRole('dialog').filter({ has: page.getByRole('heading', { name: title, exact: true }) });
