import { backend, journey, settled } from '../journey.ts';
import { signIn } from '../steps.ts';

for (const [language, skip, firstTab] of [
  ['فارسی', 'رد کردن', 'بازار'],
  ['English', 'Skip', 'Market'],
] as const) {
  journey(`first run in ${language}, and a second start straight to the tabs`, {}, async (page) => {
    await page.getByText(language, { exact: true }).click();
    await page.getByText(skip, { exact: true }).click();
    await page.getByRole('tab', { name: firstTab }).waitFor();
    await page.reload();
    await page.getByRole('tab', { name: firstTab }).waitFor();
  });
}

journey(
  'a first start by a link: sign up there, and find the tabs below',
  { at: '/openWidget/bitcoin' },
  async (page) => {
    const bitcoin = page.getByRole('heading', { name: 'بیت‌کوین (BTC)' });
    const market = page.getByRole('tab', { name: 'بازار' });
    await bitcoin.waitFor();
    await page.getByRole('button', { name: 'افزودن هشدار قیمت' }).click();
    await signIn(page, 'fa', '۰۹۳۵۰۰۰۰۰۰۷');
    await page.getByRole('button', { name: 'Bitcoin', exact: true }).click();
    await page.getByRole('button', { name: 'افزودن ارز' }).click();
    await bitcoin.waitFor();
    await page.getByRole('button', { name: 'بازگشت' }).click();
    await market.waitFor();
    await page.goto(new URL('/', page.url()).href);
    await market.waitFor();
  },
);

journey('an optional update can wait', { stored: settled('en') }, async (page) => {
  await backend('update', { kind: 'optional' });
  await page.reload();
  await page.getByText('New Version', { exact: true }).waitFor();
  await page.getByText('Later', { exact: true }).click();
  await page.getByText('New Version', { exact: true }).waitFor({ state: 'detached' });
});

journey('a forced update leaves no way past it', { stored: settled('en') }, async (page) => {
  await backend('update', { kind: 'forced' });
  await page.reload();
  await page.getByText('New Version', { exact: true }).waitFor();
  await page.mouse.click(195, 40); // beside the prompt
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Update' }).waitFor();
  if (await page.getByText('Later', { exact: true }).count()) throw new Error('A forced update can be put off');
});
