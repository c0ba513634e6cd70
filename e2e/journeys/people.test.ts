import { backend, journey, settled } from '../journey.ts';
import { sheet, signIn } from '../steps.ts';

/** Not taken for the second half of a double tap. */
const slowly = { delay: 600 };

journey(
  'opens the best author, unfollows them and follows them again',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await page.getByRole('button', { name: 'هشدار قیمت', exact: true }).waitFor();
    await page.goto(new URL('/?open=Leaderboard', page.url()).href);
    await page.getByRole('button', { name: /^۱ / }).click();
    await page.getByRole('button', { name: 'دنبال می‌کنید' }).click();
    await sheet(page, 'لغو دنبال کردن').getByRole('button', { name: 'لغو دنبال کردن' }).click();
    // the button changes before the server has been asked
    await page.getByText('دیگر این کاربر را دنبال نمی‌کنید').waitFor();

    // a refused follow takes itself back
    await backend('answers', { method: 'POST', path: '/app/api/v1/profile/follow-user', times: 1, status: 500 });
    const follow = page.getByRole('button', { name: 'دنبال کردن', exact: true });
    await follow.click(slowly);
    await page.getByText('اختلالی در برقراری ارتباط').waitFor();
    await follow.click(slowly);
    await page.getByText('کاربر دنبال شد').waitFor();

    // the toast lies over the header
    await page
      .getByRole('button', { name: 'بازگشت' })
      .last()
      .click({ position: { x: 12, y: 22 } });
    await page.getByRole('button', { name: /^۱ / }).click();
    await page.getByRole('button', { name: 'دنبال می‌کنید' }).waitFor();
  },
);

journey(
  'gives a comment its heart, takes it back, and keeps what could not be sent',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await page.getByRole('button', { name: 'هشدار قیمت', exact: true }).waitFor();
    await page.goto(new URL('/?open=Comments&type=ideas&entityOrTopicId=7001', page.url()).href);
    const heart = page.getByRole('button', { name: /^پسند/ }).first();
    const likes = Number((await heart.getAttribute('aria-label'))?.split(' ')[1]);
    await heart.click();
    await page
      .getByRole('button', { name: `پسند ${likes + 1}` })
      .first()
      .waitFor();
    await heart.click(slowly);
    await page
      .getByRole('button', { name: `پسند ${likes}` })
      .first()
      .waitFor();

    await backend('answers', { method: 'POST', path: '/app/api/v1/comments', times: 1, status: 500 });
    await page.getByRole('textbox').fill('نظر من درباره این تحلیل');
    const send = page.getByRole('button', { name: 'ارسال' });
    await send.click();
    await page.getByText('اختلالی در برقراری ارتباط').waitFor();
    await send.click(slowly);
    await page.getByText('کامنت شما ثبت شد.').waitFor();
  },
);
