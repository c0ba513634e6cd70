import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';
import { sheet, signIn } from '../steps.ts';

const swipe = async (page: Page, from: number, to: number) => {
  await page.mouse.move(from, 400);
  await page.mouse.down();
  await page.mouse.move(to, 400, { steps: 8 });
  await page.mouse.up();
};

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
    const comment = page.getByRole('button', { name: 'ثبت نظر' });
    const form = sheet(page, 'ثبت نظر');
    const send = form.getByRole('button', { name: 'ثبت نظر' });
    const text = form.getByRole('textbox');
    await comment.click();
    await text.fill('خیلی خوب بود');
    await backend('answers', { method: 'POST', path: '/app/api/v1/my/comments', times: 1, status: 500 });
    await send.click();
    await page.getByText('اختلالی در برقراری ارتباط به وجود آمد').waitFor();
    assert.equal(await text.inputValue(), 'خیلی خوب بود');
    await page.keyboard.press('Escape');
    await text.waitFor({ state: 'hidden' });

    // to the next stories and back
    await swipe(page, 300, 60);
    await page.getByText('طلا و سکه').locator('visible=true').waitFor();
    await swipe(page, 60, 300);
    await comment.click();
    assert.equal(await text.inputValue(), 'خیلی خوب بود');

    // nobody can find out whether it has arrived
    await backend('answers', { method: 'POST', path: '/app/api/v1/my/comments', cut: 'after' });
    await send.click();
    const doubt = page.getByText(/شاید دو بار ثبت شود/);
    await doubt.waitFor();
    // by then the button, which takes no second press right after the first, is free again
    await doubt.waitFor({ state: 'detached' });
    assert.equal(await text.inputValue(), 'خیلی خوب بود');
    await send.click();
    await page.getByText('نظر شما با موفقیت ثبت شد').waitFor();
  },
);
