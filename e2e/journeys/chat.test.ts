/*
 * Plays through the chat of a coin: writing as a guest who signs in midway, reading a thread,
 * reacting, muting, and posting over a bad connection. The last two journeys intercept the posting
 * request in the browser, to lose or delay it at a chosen moment, and then count the posted
 * copies. Most of them sign in first and load the coin's address afterwards, so the app has to
 * restore the session from what it stored.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';
import { coinRow, scrollTo, signIn } from '../steps.ts';

const at = '/?open=CoinDetail&idOrSlug=bitcoin';
/**
 * Serves as the path of an ordered answer, as the end of an intercepted address and, with "?"
 * behind it, to recognise the requests that read messages.
 */
const messages = '/chat/api/v1/channels/101/messages';

const openChat = (page: Page) => page.getByRole('button', { name: 'گفت‌وگو', exact: true }).click();
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first().click();

journey(
  'answers in a chat as a guest who signs in on the way, and is read by others',
  { stored: settled('fa'), at },
  async (page) => {
    await openChat(page);
    await press(page, 'پاسخ');
    const text = page.getByRole('textbox', { name: 'پیام خود را بنویسید...' });
    await text.fill('با شما موافقم');
    await press(page, 'ارسال پیام');
    // the last thing that a sign-in does
    const signedIn = page.waitForResponse(/notifications\/register/);
    await signIn(page);
    await signedIn;

    // what was typed is still there, also after a failure
    await backend('answers', { method: 'POST', path: messages, times: 1, status: 500 });
    // Created before the press, so that a quick reply is not missed.
    const failure = page.waitForResponse((reply) => reply.status() === 500);
    await press(page, 'ارسال پیام');
    await failure;
    assert.equal(await text.inputValue(), 'با شما موافقم');
    // slowly: a press right after another one counts as its second half
    await page.getByRole('button', { name: 'ارسال پیام', exact: true }).click({ delay: 600 });
    await page.getByText('پیام شما ثبت شد.').waitFor();
    await page.getByText('با شما موافقم').waitFor();
    assert.equal(await text.inputValue(), '');

    // somebody else's phone
    await page.evaluate(() => localStorage.clear());
    // A full load with empty storage: the session is gone, while the journey's start script writes
    // the language and the seen introduction again.
    await page.goto(new URL(at, page.url()).href);
    await openChat(page);
    await page.getByText('با شما موافقم').waitFor();
  },
);

journey(
  'reads a thread, stays at its message when it closes, reacts, and mutes an author',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    await signIn(page);
    await page.getByRole('button', { name: 'هشدار قیمت', exact: true }).waitFor();
    await page.goto(new URL(at, page.url()).href);
    await openChat(page);
    // two of the six replies are gone: the thread learns that when it asks for them
    const way = page.getByRole('button', { name: '۵ پاسخ دیگر', exact: true });
    await scrollTo(page, way, 200);
    await way.click();
    await press(page, '۲ پاسخ دیگر');
    await press(page, 'بستن پاسخ‌ها');
    await way.waitFor();
    const box = await way.boundingBox();
    // The page is 844 pixels high, so the thread's button must still be in view after closing, not
    // scrolled away with the replies.
    assert.ok(box && box.y > 0 && box.y < 844, `the thread is at ${box?.y}`);

    const heart = page.getByRole('button', { name: /^قلب/ });
    await heart.first().click();
    // Presses the heart that has just become pressed, which takes the reaction back. The wait
    // below then requires that no heart is left pressed.
    await heart
      .and(page.getByRole('button', { pressed: true }))
      .first()
      .click();
    await heart.and(page.getByRole('button', { pressed: true })).waitFor({ state: 'detached' });

    await press(page, 'گزینه‌های پیام');
    await press(page, 'نادیده گرفتن کاربر');
    await page.getByRole('radio', { name: '۱ هفته' }).click();
    await press(page, 'نادیده گرفتن');
    await page.getByText('کاربر نادیده گرفته شد').waitFor();
  },
);

journey(
  'a message whose answer gets lost is posted once, and the same words again when they are meant',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    // Chooses where the message is lost. With "there" the request never reaches the back-end; with
    // "back" it is carried out and only the answer is dropped; undefined lets everything through.
    // To the app, both losses look like the same network error.
    let way: 'there' | 'back' | undefined;
    // The pattern has to match the address to its end, so requests that read messages, which carry
    // a query, pass untouched.
    await page.route(`**${messages}`, async (route) => {
      if (!way) return route.continue();
      if (way === 'back') await route.fetch();
      return route.abort();
    });
    const text = page.getByRole('textbox', { name: 'پیام خود را بنویسید...' });
    const write = async () => {
      // Typing goes together with a request that reads the messages. Waiting for its reply means
      // the app knows the chat's current state before anything is sent.
      const known = page.waitForResponse((reply) => reply.url().includes(`${messages}?`));
      await text.fill('صبح بخیر ');
      await known;
    };
    const send = async (answer: string) => {
      await page.getByRole('button', { name: 'ارسال پیام', exact: true }).click({ delay: 600 });
      await page.getByText(answer).waitFor();
      // The notice has to disappear, or the next call could take the old one for its own answer.
      await page.getByText(answer).waitFor({ state: 'detached' });
    };
    const posted = page.getByText('صبح بخیر', { exact: true });

    await signIn(page);
    await page.getByRole('button', { name: 'هشدار قیمت', exact: true }).waitFor();
    await page.goto(new URL(at, page.url()).href);
    await openChat(page);
    await page.getByRole('button', { name: 'پاسخ', exact: true }).first().waitFor();
    await write();
    way = 'back';
    // Every answer to the post is still being dropped here, so the app can report success only by
    // learning in another way that the message arrived.
    await send('پیام شما ثبت شد.');
    assert.equal(await posted.count(), 1);

    way = undefined;
    await write();
    way = 'there';
    await send('خطا در اتصال به اینترنت');
    assert.equal(await text.inputValue(), 'صبح بخیر ');
    way = undefined;
    await send('پیام شما ثبت شد.');
    // Three presses, two messages: the one whose answer was lost, and the one that got through at
    // its second attempt.
    assert.equal(await posted.count(), 2);
  },
);

journey(
  'a message that is on its way when its chat is left is posted once',
  { stored: settled('fa'), at: '/?open=Login' },
  async (page) => {
    const text = page.getByRole('textbox', { name: 'پیام خود را بنویسید...' });
    const send = page.getByRole('button', { name: 'ارسال پیام', exact: true });
    await signIn(page);
    await page.getByRole('button', { name: 'هشدار قیمت', exact: true }).waitFor();
    await coinRow(page, 'BTC').click();
    await openChat(page);
    await text.fill('صبح بخیر');
    // Holds the post back until the journey resolves it, so the chat can be left and reopened
    // while the message is certainly still on its way.
    const arrive = Promise.withResolvers<void>();
    await page.route(`**${messages}`, async (route) => {
      await arrive.promise;
      await route.continue();
    });
    await send.click();
    await send.waitFor({ state: 'detached' });
    await page.goBack();
    await coinRow(page, 'BTC').click();
    await openChat(page);
    assert.equal(await text.inputValue(), 'صبح بخیر');
    // The text is back but cannot be sent: a second press now would post it twice.
    assert.equal(await send.count(), 0);
    arrive.resolve();
    await page.getByText('پیام شما ثبت شد.').waitFor();
    assert.equal(await text.inputValue(), '');
    assert.equal(await page.getByText('صبح بخیر', { exact: true }).count(), 1);
  },
);
