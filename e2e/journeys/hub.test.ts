/*
 * Plays the hub from reading and following to writing topics and analyses with pictures, mostly
 * with a signed-in user. Small helpers press buttons, attach a picture and find the two sheets of
 * the publishing step, and the journeys chain them. Failures come either from `backend('answers',
 * …)`, staged ahead of the request that uses them up, or from `page.route`, where the test has to
 * hold or lose an answer itself. Full page loads between steps show which drafts outlive the page.
 */
import assert from 'node:assert/strict';

import type { Locator, Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';
import { scrollTo, sheet, signIn } from '../steps.ts';

const API = '/app/api/v1';

/** A green dot. */
const picture = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

const press = (within: Page | Locator, name: string) =>
  within.getByRole('button', { name, exact: true }).last().click();

const previewOf = (page: Page) => sheet(page, 'بررسی انتشار');
const categoriesOf = (page: Page) => sheet(page, 'دسته‌بندی موضوع');

/**
 * Expects the sign-in page to be open already. The wait for the tab makes sure the sign-in has
 * finished before the new load, which would otherwise cut it off. `at` is resolved against the
 * current address, so '/?open=X' keeps the host and replaces the rest.
 */
const openSignedIn = async (page: Page, at: string) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'بازار' }).waitFor();
  await page.goto(new URL(at, page.url()).href);
};

const attachPicture = async (page: Page) => {
  await press(page, 'انتخاب تصویر');
  // Listening starts before the press that opens the chooser, and the promise is awaited only
  // afterwards; the other way round the event could pass unheard.
  const chooser = page.waitForEvent('filechooser');
  await press(sheet(page, 'انتخاب تصویر'), 'گالری');
  await (await chooser).setFiles({ name: 'chart.png', mimeType: 'image/png', buffer: picture });
};

/**
 * The state of a picture is read from its accessible name, where `text` may be just a part. It
 * therefore finds pictures that are refused, failed or uploaded, depending on the words.
 */
const pictureThatSays = (page: Page, text: string) => page.getByRole('img', { name: text });

/**
 * Forty sentences, each followed by a space; `trim` drops the last one. Later checks compare the
 * field with exactly this string.
 */
const text = 'این ارز را چند ماه است که دنبال می‌کنم و حجم معاملات آن هر هفته بیشتر می‌شود. '.repeat(40).trim();

journey(
  'read the hub to the end, and follow an author at the second try',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await openSignedIn(page, '/');
    await page.getByRole('tab', { name: 'هاب' }).click();
    const follow = page.getByRole('button', { name: /^دنبال کردن / }).first();
    const label = await follow.getAttribute('aria-label');
    // `follow` means the first author still on offer, so after a successful follow it would point
    // to someone else. Reading the label first and searching for it exactly keeps `offers` with
    // the same author, on all of the topics shown.
    const offers = page.getByRole('button', { name: label ?? '', exact: true });
    await backend('answers', { method: 'POST', path: `${API}/profile/follow-user`, status: 500 });
    await follow.click();
    await page.getByText('اختلالی در برقراری ارتباط به وجود آمد').waitFor();
    // the second half leads nowhere, though the button has gone
    await offers.first().dblclick();
    await page.getByText('دنبال کردن با موفقیت انجام شد').waitFor();
    assert.equal(await offers.count(), 0);

    // Only the third page of the list fails, so the earlier ones load and the retry button turns
    // up at the end of the scrolling.
    await backend('answers', { path: `${API}/topics/hot`, query: { page: 3 }, status: 500 });
    const failure = page.getByRole('button', { name: /دوباره تلاش کنید/ });
    await scrollTo(page, failure);
    await failure.click();
    await scrollTo(page, page.getByText('رتبه ۳ ·'));

    await press(page, 'برای شما');
    // Cuts the label down to the author's name: 'دنبال کردن مینا' becomes 'مینا'. The filter for
    // visible matches stands before `first()`, or a hidden match earlier in the document could be
    // picked and waited for in vain.
    await page
      .getByText(label?.replace('دنبال کردن ', '') ?? '')
      .locator('visible=true')
      .first()
      .waitFor();
  },
);

journey(
  'the first follow fills the own feed, though it is answered after that has opened',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await signIn(page, 'fa', '۰۹۱۲۰۰۰۰۰۰۲');
    await page.getByRole('tab', { name: 'هاب' }).click();
    // A gate for the follow request: the handler below waits for it, and it opens only once the
    // own feed has shown its empty state. That forces the order in which the answer comes after
    // the feed, which timing alone would not guarantee.
    const hasOpened = Promise.withResolvers<void>();
    await page.route(`**${API}/profile/follow-user`, async (route) => {
      await hasOpened.promise;
      await route.continue();
    });
    await press(page, 'دنبال کردن مینا');
    await press(page, 'برای شما');
    await page.getByText('اولین قدم برای ساخت صفحه‌ی شخصی شما!').waitFor();
    hasOpened.resolve();
    // The author's button can be pressed only if the feed has filled by itself, as nothing is
    // reloaded in between.
    await press(page, 'مینا');
  },
);

journey(
  'write about a coin while every step fails once, and lose nothing',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await openSignedIn(page, '/?open=PublicProfile&username=sara_m');
    // Loads the writer's list while it is still empty, so that the end of the journey can show the
    // new topic reaching a page that had been opened before.
    await page.getByText('موردی برای نمایش وجود ندارد!').waitFor();
    await page.goBack();
    // Goes to the coin inside the running page, without a new load. If the function is absent,
    // `?.` does nothing and the next press times out.
    await page.evaluate(() => window.qevloraLink?.('qevlora://openWidget/no-chat'));
    await press(page, 'موضوعات');
    await press(page, 'موضوع جدید');
    await page.getByLabel('توضیحات').fill(text);

    // The request itself succeeds here; the refusal is in the body, and its message becomes the
    // picture's text. The retry then passes this check and meets the staged upload failure, so
    // each press of the retry button gets one step further.
    await backend('answers', {
      method: 'POST',
      path: `${API}/n8n/topic-images-validator`,
      body: { status: 'success', data: { is_image_approved: false, message: 'تصویر تار است' } },
    });
    await attachPicture(page);
    await pictureThatSays(page, 'تصویر تار است').waitFor();
    await backend('answers', { method: 'POST', path: '/app/api/v2/topics/upload', status: 500 });
    await press(page, 'دوباره تلاش کنید');
    await pictureThatSays(page, 'خطا در فرآیند آپلود').waitFor();
    await press(page, 'دوباره تلاش کنید');
    await pictureThatSays(page, 'آپلود با موفقیت انجام شد.').waitFor();
    // the second picture fails by itself and once more when the topic is to go out
    await backend('answers', { method: 'POST', path: '/app/api/v2/topics/upload', status: 500, times: 2 });
    await attachPicture(page);
    await pictureThatSays(page, 'خطا در فرآیند آپلود').waitFor();

    // Without a suggested title the field has to be filled by hand, and that title must survive
    // all the failures below.
    await backend('answers', { method: 'POST', path: `${API}/n8n/topic-title-generator`, status: 500 });
    await press(page, 'بررسی و انتشار');
    const title = page.getByLabel('عنوان', { exact: true });
    await title.fill('حجم معاملات چه می‌گوید؟');
    await press(previewOf(page), 'دسته‌بندی موضوع');
    // at once: it closes the sheet that is about to open, not the one below
    await page.keyboard.press('Escape');
    await press(previewOf(page), 'دسته‌بندی موضوع');
    await press(categoriesOf(page), 'پرسش و پاسخ');

    // Called four times, each with the next outcome: the second upload failure left over from
    // above, a tag answer without content, a 500 for the topic, and success. The order of the
    // calls and of the staged answers belongs together.
    const publish = async (answer: string) => {
      await press(previewOf(page), 'انتشار');
      await page.getByText(answer).waitFor();
      // by then the button, which takes no second press right after the first, is free again
      await page.getByText(answer).waitFor({ state: 'detached' });
    };
    await publish('خطا در فرآیند آپلود');
    // Says 'success' but holds an empty object. The journey expects this to be reported like a
    // failure, with the topic not sent.
    await backend('answers', {
      method: 'POST',
      path: `${API}/n8n/create-topic-tag`,
      body: { status: 'success', data: [{}] },
    });
    await publish('مجدد تلاش نمایید');
    await backend('answers', { method: 'POST', path: `${API}/topics/create-topic`, status: 500 });
    await publish('اختلالی در برقراری ارتباط به وجود آمد');
    assert.equal(await title.inputValue(), 'حجم معاملات چه می‌گوید؟');
    // Set up after the failed attempt, so it catches the request of the successful one, and before
    // the press, so that request is not missed.
    const published = page.waitForRequest(`**${API}/topics/create-topic`);
    await publish('با موفقیت ثبت شد');
    // Counts the openings `![` of Markdown images in what was sent: 2, one for each picture,
    // including the one whose upload had failed twice.
    assert.equal((await published).postData()?.match(/!\[/g)?.length, 2);
    // on the writer's page, which was open before
    await press(page, 'سارا محمدی');
    await press(page, 'حجم معاملات چه می‌گوید؟');
  },
);

journey(
  'write a topic with pictures through all that can end a page, and publish it once although answers get lost',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    // Each call loads the page anew, so whatever the form then holds was kept outside the page's
    // memory.
    const writeAbout = async (coin: string) => {
      await page.goto(new URL(`/?open=CoinDetail&idOrSlug=${coin}`, page.url()).href);
      await press(page, 'موضوعات');
      await press(page, 'موضوع جدید');
    };
    const words = page.getByLabel('توضیحات');
    const pictures = pictureThatSays(page, 'آپلود با موفقیت انجام شد.');
    // `nth` counts from 0, so `nth(1)` is the second uploaded picture and is there only when both
    // are.
    const findAll = async () => {
      await pictures.nth(1).waitFor();
      assert.equal(await words.inputValue(), text);
    };
    await openSignedIn(page, '/');
    await writeAbout('bitcoin');
    await words.fill(text);
    for (const count of [1, 2]) {
      await attachPicture(page);
      // Waits for each upload before the next begins: count 1 looks at `nth(0)`, count 2 at
      // `nth(1)`.
      await pictures.nth(count - 1).waitFor();
    }
    await writeAbout('ethereum');
    // Drafts are kept by coin: the one for bitcoin must not appear here, and the text typed next
    // must not replace it.
    assert.equal(await words.inputValue(), '');
    await words.fill('درباره اتریوم');
    await writeAbout('bitcoin');
    await findAll();

    // Ends the session while the form is open, so publishing leads to the sign-in; the draft has
    // to be complete again after it.
    await backend('expire', { refresh: true });
    await press(page, 'بررسی و انتشار');
    await page.getByLabel('عنوان', { exact: true }).fill('حجم معاملات چه می‌گوید؟');
    await press(previewOf(page), 'دسته‌بندی موضوع');
    await press(categoriesOf(page), 'پرسش و پاسخ');
    await press(previewOf(page), 'انتشار');
    await press(page, 'ورود به حساب');
    await page.getByText('دوباره وارد حساب خود شوید').waitFor({ state: 'detached' });
    await signIn(page);
    await findAll();

    // The handler reads this at every request, so setting it to false further down restores the
    // network without touching the route.
    let losesAnswers = true;
    let publications = 0;
    // While answers get lost, a publication is counted, really sent with `route.fetch()` and then
    // aborted: the backend has the topic, but the page sees a broken connection. Other requests
    // for topics get a 503, so the page cannot find out what became of it either. The header lets
    // the page read that status across origins.
    await page.route(`**${API}/topics/**`, async (route) => {
      const isPublication = route.request().url().endsWith('/create-topic');
      if (isPublication) publications += 1;
      if (!losesAnswers) return route.continue();
      if (!isPublication) return route.fulfill({ status: 503, headers: { 'Access-Control-Allow-Origin': '*' } });
      await route.fetch();
      return route.abort();
    });
    await press(page, 'بررسی و انتشار');
    await press(previewOf(page), 'انتشار');
    await page.getByText(/^معلوم نشد که ارسال شد یا نه/).waitFor();
    losesAnswers = false;
    await press(previewOf(page), 'انتشار');
    await page.getByText('با موفقیت ثبت شد').waitFor();
    // The second press must end in success without posting again. It would be 2 if the page simply
    // repeated the request.
    assert.equal(publications, 1);
    await writeAbout('bitcoin');
    assert.equal(await words.inputValue(), '');
  },
);

journey(
  'write a topic anew after it was refused: what was suggested for the former text goes, what was typed stays',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await openSignedIn(page, '/?open=CoinDetail&idOrSlug=bitcoin');
    await press(page, 'موضوعات');
    await press(page, 'موضوع جدید');
    const title = page.getByLabel('عنوان', { exact: true });
    const category = previewOf(page).getByRole('button', { name: 'دسته‌بندی موضوع' });
    // Waits for the suggested category before reading the title, which is then compared by its
    // beginning. `suggested` goes into the pattern unescaped, so a caller can add `$` to demand
    // the whole title; the Persian question mark has no special meaning there.
    const review = async (words: string, suggested: string, kind: string) => {
      await page.getByLabel('توضیحات').fill(words);
      await press(page, 'بررسی و انتشار');
      await category.filter({ hasText: kind }).waitFor();
      assert.match(await title.inputValue(), new RegExp(`^${suggested}`));
    };
    // Leaves the preview closed and the form open, which the next `review` needs in order to
    // change the text.
    const beRefused = async () => {
      await backend('answers', { method: 'POST', path: `${API}/topics/create-topic`, status: 500 });
      await press(previewOf(page), 'انتشار');
      await page.getByText('اختلالی در برقراری ارتباط به وجود آمد').waitFor();
      await press(previewOf(page), 'انصراف');
      await previewOf(page).waitFor({ state: 'detached' });
    };
    await review(text, 'این ارز را چند ماه', 'بحث و گفت‌وگو');
    await beRefused();
    // The question put in front changes both suggestions. After that a title is typed by hand, so
    // the last review expects that title in full although the text, and with it the category, is
    // back to the first one.
    await review(`چرا طلا گران شد؟ ${text}`, 'چرا طلا گران شد؟', 'پرسش و پاسخ');
    await title.fill('طلا و بیت‌کوین');
    await beRefused();
    await review(text, 'طلا و بیت‌کوین$', 'بحث و گفت‌وگو');
  },
);

journey(
  'publish an analysis of a coin from the list of all analyses',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await openSignedIn(page, '/');
    await page.getByRole('tab', { name: 'دیده‌بان' }).click();
    await press(page, 'تحلیل‌ها');
    // the promotion lifts the round button when it comes
    await page.getByRole('button', { name: 'بستن بنر' }).waitFor();
    await press(page, 'افزودن تحلیل');
    await page.getByRole('heading', { name: 'انتخاب دارایی' }).waitFor();
    await page.getByText('Bitcoin', { exact: true }).last().click();
    await page.getByLabel('توضیحات').fill(text);
    await press(page, 'بررسی و انتشار');
    // The first try has a text but no picture and is stopped; the same press works once one is
    // uploaded.
    await page.getByText('حداقل یک عکس باید انتخاب شود').waitFor();
    await attachPicture(page);
    await pictureThatSays(page, 'آپلود با موفقیت انجام شد.').waitFor();
    await press(page, 'بررسی و انتشار');
    const title = page.getByLabel('عنوان', { exact: true });
    // Waits until the suggested title has arrived before typing over it, so that it cannot come in
    // late and mix with the typed one.
    await page.waitForFunction((field) => (field as HTMLTextAreaElement).value, await title.elementHandle());
    await title.fill('بیت‌کوین در آستانه تصمیم');
    await press(previewOf(page), 'انتشار');
    await page.getByText('با موفقیت ثبت شد').waitFor();
    await page.getByRole('heading', { name: 'انتخاب دارایی' }).waitFor({ state: 'detached' });
    await page.getByRole('button', { name: 'افزودن تحلیل' }).waitFor();

    // A fresh load of the coin's own page shows that the analysis was filed under the coin chosen
    // in the list.
    await page.goto(new URL('/?open=CoinDetail&idOrSlug=bitcoin', page.url()).href);
    await press(page, 'تحلیل‌ها');
    await page.getByRole('button', { name: 'بیت‌کوین در آستانه تصمیم', exact: true }).waitFor();
  },
);
