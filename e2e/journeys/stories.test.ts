import { backend, journey, settled } from '../journey.ts';
import { signIn } from '../steps.ts';

journey(
  'taps and swipes through stories, and keeps a comment that could not be sent',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await page.getByRole('button', { name: 'هشدار قیمت', exact: true }).waitFor();
    await page.goto(new URL('/?open=StoryContent&id=1', page.url()).href);
    await page.getByRole('link', { name: 'بیشترین رشدها' }).waitFor();
    await page.mouse.click(350, 400);

    // the second story takes comments; while one is written, time stands still
    await page.getByRole('button', { name: 'ثبت نظر' }).click();
    const text = page.getByRole('textbox', { name: 'ثبت نظر' });
    await text.fill('خیلی خوب بود');
    await backend('answers', { method: 'POST', path: '/app/api/v1/my/comments', times: 1, status: 500 });
    await page.getByRole('button', { name: 'ثبت نظر' }).last().click();
    await text.waitFor({ state: 'hidden' });

    await page.mouse.move(300, 400);
    await page.mouse.down();
    await page.mouse.move(60, 400, { steps: 8 });
    await page.mouse.up();
    await page.getByRole('button', { name: 'ثبت نظر' }).click();
    await page.getByRole('button', { name: 'ثبت نظر' }).last().click();
    await page.getByText('نظر شما با موفقیت ثبت شد').waitFor();
  },
);
