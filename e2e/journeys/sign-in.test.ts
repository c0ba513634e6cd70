import { backend, journey, settled } from '../journey.ts';
import { askForCode, enterCode, sheet, signIn } from '../steps.ts';

journey(
  'sign in with a code, stay signed in, and change the name',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await askForCode(page);
    await enterCode(page, '۱۱۱۱۱');
    const refusal = page.getByText('کد وارد شده درست نیست');
    await refusal.waitFor();
    // by then the button, which takes no second press right after the first, is free again
    await refusal.waitFor({ state: 'detached' });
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
  'keep a typed name while a new sign-in is needed, but not for somebody else',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    const name = page.getByLabel('نام کاربری');
    const save = page.getByRole('button', { name: 'ذخیره اطلاعات' });
    const signInAgain = async (user?: string) => {
      await backend('expire', { refresh: true });
      await save.click();
      await page.getByRole('button', { name: 'ورود به حساب' }).click();
      await page.getByText('دوباره وارد حساب خود شوید').waitFor({ state: 'detached' });
      await signIn(page, 'fa', user);
      await name.waitFor();
    };
    await signIn(page);
    await page.getByRole('tab', { name: 'بازار' }).waitFor();
    await page.goto(new URL('/?open=EditProfile', page.url()).href);
    await name.fill('سارا کریمی');
    await signInAgain();
    await save.click();
    const saved = page.getByText('نام کاربری با موفقیت ثبت شد');
    await saved.waitFor();
    await saved.waitFor({ state: 'detached' });

    await signInAgain('۰۹۱۲۰۰۰۰۰۰۲');
    await page.waitForFunction(() => document.querySelector('input')?.value === 'کاربر تازه');
  },
);

journey(
  'be known as signed in while the profile cannot be fetched, and get it at the second try',
  { stored: settled('en'), at: '/?open=Login' },
  async (page, context) => {
    const profile = '**/profile/v1/me';
    await context.route(profile, (route) => route.abort());
    await signIn(page, 'en');
    await page.getByRole('button', { name: 'Notifications' }).click();
    await page.getByRole('button', { name: 'Notification settings' }).click();
    const retry = page.getByRole('button', { name: 'Retry' });
    await retry.waitFor();
    await context.unroute(profile);
    await retry.click();
    await page.getByRole('switch', { name: 'Hub' }).waitFor();

    await page.goto(new URL('/?open=EditProfile', page.url()).href);
    await page.waitForFunction(() =>
      [...document.querySelectorAll('input')].some(({ value }) => value === 'sara@example.com'),
    );
  },
);

journey(
  'a deleted account is gone although the answer gets lost',
  { stored: settled('en'), at: '/?open=Login' },
  async (page) => {
    await signIn(page, 'en');
    await page.getByRole('tab', { name: 'Market' }).waitFor();
    await page.goto(new URL('/?open=Lock', page.url()).href);
    await page.route('**/account/v1/delete', async (route) => {
      await route.fetch();
      await route.abort();
    });
    const danger = page.getByRole('button', { name: 'Danger Zone' });
    await danger.click();
    await sheet(page, 'Delete account').getByRole('button', { name: 'Sure' }).click();
    await danger.waitFor({ state: 'detached' });
    await page.getByRole('switch', { name: 'Pincode' }).waitFor();
  },
);
