/*
 * Sends links, push messages and notification taps into the running app and checks which page
 * opens, what stays below it and what a user was doing meanwhile. Links and notifications go
 * through functions that the app puts on `window`, so most journeys first wait for a page to be
 * there. Going back step by step then proves the order of the pages, and held answers make a
 * request end after the user has moved on.
 */
import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { backend, journey, settled } from '../journey.ts';
import { askForCode, enterCode, leaveApp, sheet, signIn } from '../steps.ts';

const stored = settled('en');

/**
 * Does nothing if the app has not set its function yet, and no error tells so; the wait that
 * follows would just time out. Callers therefore wait for something on the page first.
 */
const follow = (page: Page, link: string) => page.evaluate((address) => window.qevloraLink?.(address), link);
const openNotification = (page: Page, data: Record<string, unknown>) =>
  page.evaluate((opened) => window.qevloraPush?.open({ data: opened }), data);

journey(
  'a link opens its coin at the start; back leads to the tabs',
  { stored, at: '/openWidget/bitcoin' },
  async (page) => {
    await page.getByRole('heading', { name: 'Bitcoin (BTC)' }).waitFor();
    await page.goBack();
    await page.getByRole('tab', { name: 'Market' }).waitFor();
  },
);

journey('the widget leads a signed-out user to the sign-in', { stored }, async (page) => {
  await page.getByRole('tab', { name: 'Market' }).waitFor();
  await follow(page, 'qevlora://portfolio/widget-auth');
  await page.getByLabel('Mobile or Email').waitFor();
});

journey('the notification that started the app opens its page', { stored }, async (page, context) => {
  // An init script runs before the page's own scripts, but only from the next load on, hence the
  // reload. Without any data in the notification, the list of notifications opens.
  await context.addInitScript(() => {
    window.qevloraStartedBy = { data: {} };
  });
  await page.reload();
  await page.getByText('Notifications', { exact: true }).waitFor();
});

journey('a message to the open app is shown, and its notification opens the coin', { stored }, async (page) => {
  await page.getByRole('tab', { name: 'Market' }).waitFor();
  // `coin` is JSON inside a string, not an object, and has to be parsed before its id can be used.
  const message = {
    messageId: 'm1',
    notification: { title: 'Bitcoin +5 %' },
    data: { page: 'coin', coin: '{"id":1}' },
  };
  await page.evaluate((arrived) => window.qevloraPush?.receive(arrived), message);
  await page.waitForFunction(() => window.qevloraPush?.shown.length === 1);
  await page.evaluate((opened) => window.qevloraPush?.open(opened), message);
  await page.getByRole('heading', { name: 'Bitcoin (BTC)' }).waitFor();
  // Opening the notification must also remove it from those shown: the count goes from 1 back to
  // 0.
  await page.waitForFunction(() => window.qevloraPush?.shown.length === 0);
});

/** Answers what is posted there once the returned function is called, which waits for the answer. */
const holdAnswer = async (page: Page, address: string) => {
  const { promise, resolve } = Promise.withResolvers<void>();
  // With `times: 1` the route is gone after one request, so a second hold on the same address
  // starts fresh.
  await page.route(address, (route) => promise.then(() => route.continue()), { times: 1 });
  return async () => {
    // Listening begins before the request is released, or a quick answer could be missed. Any POST
    // answer ends the wait, whatever its address.
    const answer = page.waitForResponse((reply) => reply.request().method() === 'POST');
    resolve();
    await answer;
  };
};

journey(
  'who follows a notification while a page sends something is told how it went, and finds the page done',
  { stored, at: '/?open=Login' },
  async (page) => {
    const coin = page.getByRole('heading', { name: 'Bitcoin (BTC)' });
    // Holds the request, sends it, leaves for the coin through a notification and only then lets
    // the answer in. The coin has to stay in front when it arrives, so a page that finishes in the
    // background must not navigate. Going back at the end shows that page in its new state, such
    // as the field for the code.
    const whileSending = async (address: string, send: () => Promise<void>, outcome?: string) => {
      const answer = await holdAnswer(page, address);
      await send();
      await openNotification(page, { page: 'coin', coin: '{"id":1}' });
      await coin.waitFor();
      await answer();
      if (outcome) await page.getByText(outcome).waitFor();
      assert.equal(await coin.isVisible(), true);
      await page.getByRole('button', { name: 'Back' }).last().click();
    };
    await whileSending('**/send-otp-phone', () => askForCode(page, 'en'));
    await enterCode(page, '12345', 'en');
    await page.getByRole('tab', { name: 'Market' }).waitFor();

    await page.goto(new URL('/?open=ChooseCoins&addStatus=AddAlarm', page.url()).href);
    await page.getByText('Solana').click();
    const alarms = '**/alert/advanced';
    const addAlarm = () => page.getByRole('button', { name: 'Add Alert' }).click();
    const refusal = { status: 422, body: { message: 'Too many alerts' } };
    await backend('answers', { method: 'POST', path: '/app/api/v1/alert/advanced', ...refusal });
    // The same form is sent twice. The refusal keeps it open, so the second press can follow
    // directly; after the success, going back leads to the tabs instead.
    await whileSending(alarms, addAlarm, 'Price alert for Solana was not saved: Too many alerts');
    await whileSending(alarms, addAlarm, 'Alert has been set successfully: Solana');
    await page.getByRole('tab', { name: 'Market' }).waitFor();
  },
);

journey(
  'a text that is being written survives a notification, a link and the widget',
  { stored, at: '/?open=Login' },
  async (page) => {
    await signIn(page, 'en');
    await page.getByRole('tab', { name: 'Market' }).waitFor();
    await page.goto(new URL('/?open=ChooseCoins&addStatus=AddAlarm', page.url()).href);
    await page.getByText('Solana').click();
    await page.getByRole('button', { name: 'USD' }).click();
    const price = page.getByRole('textbox', { name: 'Price' });
    await price.fill('70000');

    // Without data this opens the inbox, which becomes the first page on top of the form.
    await openNotification(page, {});
    await page
      .getByRole('button', { name: /Unread$/ })
      .first()
      .waitFor();
    await follow(page, 'qevlora://openWidget/bitcoin');
    const bitcoin = page.getByRole('heading', { name: 'Bitcoin (BTC)' });
    await bitcoin.waitFor();
    await leaveApp(page);
    await follow(page, 'qevlora://portfolio');
    await follow(page, 'https://site.example/breaking/31000');
    await page.getByText('News details').waitFor();
    // From the news one step leads to the coin, so the portfolio link has left no page in between.
    // Two more steps, past the coin and the inbox, reach the form.
    await page.goBack();
    await bitcoin.waitFor();
    await page.goBack();
    await page.goBack();
    await price.waitFor();
    // The field groups digits, so the 70000 typed before reads '70,000'.
    assert.equal(await price.inputValue(), '70,000');
  },
);

journey(
  'a notification closes the open sheet and the menu; after signing out the link that started the app is not followed again',
  { stored, at: '/openWidget/bitcoin' },
  async (page) => {
    const bitcoin = page.getByRole('heading', { name: 'Bitcoin (BTC)' });
    const market = page.getByRole('tab', { name: 'Market' });
    await bitcoin.waitFor();
    await leaveApp(page);
    await follow(page, 'qevlora://auth');
    await signIn(page, 'en');
    // After the sign-in the coin is in front again, as it was before the link to it was followed.
    await bitcoin.waitFor();
    await page.goBack();

    const signOut = sheet(page, 'Sign out').getByRole('button', { name: 'Sign Out', exact: true });
    const askToSignOut = async () => {
      await page.getByRole('button', { name: 'My profile' }).click();
      await page.getByRole('button', { name: 'Logout' }).click();
      await signOut.waitFor();
    };
    await askToSignOut();
    // Comes while the sheet is open: the other coin has to appear and the sheet has to leave the
    // document, not just lie below.
    await openNotification(page, { page: 'coin', coin: '{"id":2}' });
    await page.getByRole('heading', { name: 'Ethereum (ETH)' }).waitFor();
    await signOut.waitFor({ state: 'detached' });
    await page.goBack();

    await askToSignOut();
    await signOut.click();
    await page.getByRole('button', { name: 'Log in' }).waitFor();
    // it would come after the first one
    await follow(page, 'qevlora://auth');
    await page.getByLabel('Mobile or Email').waitFor();
    await page.goBack();
    // Playwright clicks only what nothing else covers, so this also fails if the coin from the
    // starting link has opened again.
    await market.click();
  },
);
