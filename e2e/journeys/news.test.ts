import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { app, backend, journey, settled } from '../journey.ts';
import { leaveApp, returnToApp, scrollTo, sheet, signIn } from '../steps.ts';

const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name }).locator('visible=true').first();
const openNewsTab = (page: Page) => page.getByRole('tab', { name: 'دیده‌بان' }).click();
const goBack = (page: Page) => button(page, 'بازگشت').click();
const feed = '/app/api/v1/pub/breaknews';

/** What the page hands to the system's share sheet. */
const catchShared = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        navigator.share = async ({ text = '' } = {}) => resolve(text);
      }),
  );

journey(
  'vote on a piece of news, once a press, read it, share it and see what others say',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await openNewsTab(page);
    await button(page, /^می‌پسندم/).waitFor();
    const votes: string[] = [];
    page.on('request', (request) => request.method() === 'POST' && votes.push(request.url()));

    await button(page, /^می‌پسندم/).dblclick();
    await page.getByText('نظر شما ثبت شد').waitFor();
    const given = page.getByRole('button', { name: /^می‌پسندم/, pressed: true });
    await given.waitFor();
    assert.equal(votes.filter((url) => url.endsWith('/reaction')).length, 1);

    await backend('answers', { method: 'POST', path: '/app/api/v1/breaknews/30999/reaction', status: 500 });
    await page
      .getByRole('button', { name: /^می‌پسندم/ })
      .locator('visible=true')
      .nth(1)
      .click();
    await page.getByText('اختلالی در برقراری ارتباط به وجود آمد').waitFor();
    assert.equal(await given.count(), 1);

    const title = 'بیت‌کوین پس از یک هفته آرام دوباره در مرکز توجه معامله‌گران قرار گرفت';
    await button(page, title).click();
    await page.getByRole('heading', { name: title }).waitFor();
    const shared = catchShared(page);
    await button(page, 'اشتراک‌گذاری').click();
    assert.match(await shared, /\/breaking\/.*31000$/);
    await button(page, /دیدگاه/).click();
    await page
      .frameLocator('iframe')
      .getByText(/گفت‌وگوی \d+/)
      .waitFor();
  },
);

journey(
  'give an article its heart, read it, and find heart and place again',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await openNewsTab(page);
    await button(page, 'مقالات').click();
    await button(page, /^می‌پسندم/).click();
    const given = page.getByRole('button', { name: /^می‌پسندم/, pressed: true });
    await given.waitFor();

    // far enough for the row to be drawn with another article
    const article = page.getByRole('button', { name: 'دامیننس بیت‌کوین یعنی چه؟ (بخش سوم)' });
    await scrollTo(page, article);
    await article.scrollIntoViewIfNeeded();
    const place = await article.boundingBox();
    await article.click();
    await page.getByRole('heading', { name: 'جزئیات مقاله' }).waitFor();
    await goBack(page);
    await article.waitFor();
    assert.equal((await article.boundingBox())?.y, place?.y);
    await scrollTo(page, given, -600);
  },
);

journey('open a piece of news by its Persian link, at the second try', { stored: settled('fa') }, async (page) => {
  const reply = await fetch(`${app.backend}${feed}?page=1`);
  const { data } = (await reply.json()) as { data: { title: string; link: string }[] };
  const [, news] = data;
  assert.ok(news);
  const path = `${feed}/${decodeURIComponent(new URL(news.link).pathname.split('/').at(-1) ?? '')}`;
  await backend('answers', { path, times: 2, status: 400 });
  await openNewsTab(page);
  await page.evaluate(
    (link) => (window as unknown as { qevloraLink: (link: string) => void }).qevloraLink(link),
    news.link,
  );
  await button(page, 'دوباره تلاش کنید').click();
  await page.getByRole('heading', { name: news.title }).waitFor();
});

journey(
  'get the news after a failure, in another order, and back from an order that has none',
  { stored: settled('fa') },
  async (page) => {
    // after a 500 the news come by themselves, perhaps before the press
    await backend('answers', { path: feed, times: 9, status: 400 });
    await openNewsTab(page);
    await button(page, 'دوباره تلاش کنید').waitFor();
    await backend('reset');
    await button(page, 'دوباره تلاش کنید').click();
    await button(page, /^می‌پسندم/).waitFor();

    const sortBy = async (order: string) => {
      await button(page, 'مرتب‌سازی').click();
      await button(sheet(page, 'مرتب‌سازی'), order).click();
      await button(sheet(page, 'مرتب‌سازی'), 'اعمال مرتب‌سازی').click();
    };
    const none = { status: 'success', data: [] };
    await backend('answers', { path: feed, query: { sort: 'most_liked' }, times: 9, body: none });
    await sortBy('محبوب‌ترین');
    await page.getByText('موردی برای نمایش وجود ندارد!').waitFor();
    await sortBy('پربحث‌ترین');
    await button(page, /^می‌پسندم/).waitFor();
  },
);

journey(
  'come back after a night, and read on where many new rows have come above',
  { stored: settled('fa') },
  async (page) => {
    const reply = await fetch(`${app.backend}${feed}?page=1`);
    const { data } = (await reply.json()) as { data: object[] };
    let newest = 1000;
    await page.route(`**${feed}?*`, async (route) => {
      const number = Number(new URL(route.request().url()).searchParams.get('page'));
      const ids = Array.from({ length: 20 }, (_, row) => newest - 20 * (number - 1) - row);
      const rows = ids.map((id) => ({ ...data[0], id, entity_id: id, title: `خبر ${id}` }));
      await route.fulfill({ json: { status: 'success', data: rows, meta: { current_page: number, last_page: 50 } } });
    });
    await openNewsTab(page);
    const news = button(page, 'خبر 960');
    await scrollTo(page, news);
    await news.scrollIntoViewIfNeeded();
    const place = await news.boundingBox();

    await page.clock.install();
    await leaveApp(page);
    newest += 90;
    await page.clock.fastForward('08:00:00');
    await returnToApp(page);
    // the new ones are higher than this
    await page.waitForFunction(() => [...document.querySelectorAll('div')].some(({ scrollTop }) => scrollTop > 9000));
    assert.equal((await news.boundingBox())?.y, place?.y);
    await scrollTo(page, button(page, 'خبر 1090'), -600);
  },
);

/** The texts of an article, of what browsers show of it. */
const readTexts = (html: string) => {
  const article = new DOMParser().parseFromString(html, 'text/html').body;
  for (const unseen of article.querySelectorAll('style, xml, video')) unseen.remove();
  const texts = document.createTreeWalker(article, NodeFilter.SHOW_TEXT);
  const found: string[] = [];
  while (texts.nextNode()) found.push(texts.currentNode.textContent ?? '');
  return found;
};
const withoutSpaces = (text: string) => text.replace(/[\s\u200E\u200F\u2066-\u2069]/g, '');

journey('read all that stands in articles pasted out of other programs', { stored: settled('fa') }, async (page) => {
  await page.setViewportSize({ width: 360, height: 4000 });
  for (let id = 5378; id >= 5370; id--) {
    const reply = await fetch(`${app.backend}/app/api/v1/pub/articles/${id}`);
    const { data } = (await reply.json()) as { data: { content: string } };
    await page.goto(`${app.address}/?open=BlogDetail&item={"id":${id}}`);
    const texts = (await page.evaluate(readTexts, data.content)).map(withoutSpaces).filter(Boolean);
    await page.waitForFunction(
      (last) => document.body.textContent?.replace(/[\s\u200E\u200F\u2066-\u2069]/g, '').includes(last),
      texts.at(-1)!,
    );
    const shown = withoutSpaces((await page.locator('body').textContent()) ?? '');
    assert.deepEqual(
      texts.filter((text) => !shown.includes(text)),
      [],
    );
  }
});
