/*
 * Tests the lock: setting and removing a PIN, what it hides when the app is left, what is still
 * there after unlocking, and the way out when the stored key cannot be read. `leaveApp` and
 * `returnToApp` stand for moving between apps, and `typePin` enters the digits wherever the lock
 * asks. Waits for 'detached' are deliberate, since covered content has to be out of reach and not
 * merely out of sight.
 */
import assert from 'node:assert/strict';

import { journey, settled } from '../journey.ts';
import { leaveApp, returnToApp, signIn, typePin } from '../steps.ts';

journey('set a PIN, unlock the app with it, remove it', { stored: settled('fa'), at: '/?open=Lock' }, async (page) => {
  const pinSwitch = page.getByRole('switch', { name: 'پین‌کد ۴ رقمی' });
  await pinSwitch.click();
  await typePin(page, '1234');
  await page.getByText('پین‌کد خود را مجدد وارد کنید').waitFor();
  await typePin(page, '1234');
  await page.getByRole('switch', { name: 'پین‌کد ۴ رقمی', checked: true }).waitFor();

  await page.reload();
  await typePin(page, '1111');
  await page.getByText('رمز وارد شده اشتباه است').waitFor();
  await typePin(page, '1234'); // opens the app
  await typePin(page, '1234'); // opens the security settings
  // Narrows the lock from the whole app to parts of it, which is why one PIN is enough below where
  // two were needed after the reload.
  await page.getByRole('button', { name: 'قفل پورتفولیو' }).click();
  await leaveApp(page);
  await pinSwitch.waitFor({ state: 'detached' });
  await returnToApp(page);
  await typePin(page, '1234'); // the settings alone ask for it now
  await pinSwitch.click();
  await page.getByRole('switch', { name: 'پین‌کد ۴ رقمی', checked: false }).waitFor();

  await page.reload();
  // No PIN is typed after this reload: the switch shows only if the lock is really gone.
  await pinSwitch.waitFor();
});

journey(
  'the lock covers an open sheet and everything below it',
  { stored: settled('en'), at: '/?open=HomeMarketList&kind=crypto' },
  async (page) => {
    await page.getByText('Market rank', { exact: true }).click();
    const choice = page.getByText('Market cap', { exact: true });
    await choice.waitFor();
    // Switches the lock on behind the app's back, without a reload, so the app has to look at this
    // value when it is left. The doubled backslash is a single one in the key.
    await page.evaluate(() => localStorage.setItem('qevlora\\lock_type', 'entire'));

    await leaveApp(page);
    await page.getByText('Enter your pincode').waitFor();
    await choice.waitFor({ state: 'detached' });
    // neither read aloud nor left by the back button
    await page.keyboard.press('Escape');
    // A search by role skips what is hidden from screen readers, so this holds whether the page
    // below is removed or just made inaccessible.
    await page.getByRole('button', { name: 'Filters' }).waitFor({ state: 'detached' });
    await page.getByText('Enter your pincode').waitFor();
  },
);

journey(
  'a code that is being typed is there again after the lock, and after a page from outside',
  { stored: settled('en'), at: '/?open=Login' },
  async (page) => {
    const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
    await signIn(page, 'en');
    await page.getByRole('tab', { name: 'Market' }).waitFor();
    await page.goto(new URL('/?open=Lock', page.url()).href);
    await page.getByRole('switch', { name: 'Pincode' }).click();
    await typePin(page, '1234');
    await page.getByText('Enter your pincode again').waitFor();
    await typePin(page, '1234');
    await page.getByRole('switch', { name: 'Pincode', checked: true }).waitFor();

    await page.goto(new URL('/?open=EditProfile', page.url()).href);
    await typePin(page, '1234');
    await press('Edit Email');
    await page.getByLabel('Email', { exact: true }).fill('sara.new@example.com');
    await press('Send Code');
    const code = page.getByLabel('Activation code');
    // Only three of the five digits, so the form is caught half filled when the lock comes.
    await code.fill('123');
    await leaveApp(page);
    await code.waitFor({ state: 'detached' });
    await typePin(page, '1234');
    await page.getByRole('link', { name: 'Edit email' }).waitFor();
    // The field was taken out of the document by the lock, so its content must have been kept
    // elsewhere and put back.
    assert.equal(await code.inputValue(), '123');

    await page.evaluate(() => window.qevloraLink?.('qevlora://openWidget/bitcoin'));
    await code.waitFor({ state: 'detached' });
    await press('Back');
    // writes on behind what is there
    await code.press('End');
    await page.keyboard.type('45');
    // '45' was typed at the end of the kept '123'. Had the field been emptied or the cursor stood
    // at the start, this would read '45' or '45123'.
    assert.equal(await code.inputValue(), '12345');
    await press('Confirm');
    await code.waitFor({ state: 'detached' });
    await page.getByText('sara.new@example.com').waitFor();
  },
);

journey(
  'a phone that has lost its key for good: sign out at the lock, and stay signed in from then on',
  { stored: settled('en'), at: '/?open=Login' },
  async (page, context) => {
    // Gives no true or false: it waits for the profile button and throws when that does not come.
    const isSignedIn = () => page.getByRole('button', { name: 'My profile' }).waitFor();
    await signIn(page, 'en');
    await isSignedIn();
    await page.goto(new URL('/?open=Lock', page.url()).href);
    await page.getByRole('switch', { name: 'Pincode' }).click();
    await typePin(page, '1234');
    await page.getByText('Enter your pincode again').waitFor();
    await typePin(page, '1234');
    await page.getByRole('switch', { name: 'Pincode', checked: true }).waitFor();

    await context.addInitScript(() => {
      // Taken before the method is replaced and bound to its storage; a call to
      // `localStorage.getItem` inside the new one would call itself without end.
      const read = localStorage.getItem.bind(localStorage);
      Storage.prototype.getItem = (name) => {
        // Only this key fails, on every load from here on, so the sign-in further down has to work
        // and last without it.
        if (name === 'qevlora.storage_key') throw new Error('The keystore fails');
        return read(name);
      };
    });
    await page.goto(new URL('/', page.url()).href);
    // The right PIN is typed each time. Two tries are told that it cannot be checked now, and the
    // third gets a different message, after which signing out is the way on.
    for (const told of [
      /^The pincode cannot be checked now/,
      /^The pincode cannot be checked now/,
      /^The pincode still/,
    ]) {
      await typePin(page, '1234');
      await page.getByText(told).waitFor();
    }
    await page.getByRole('button', { name: 'Sign out' }).click();
    await page.getByRole('button', { name: 'Log in' }).waitFor();
    await page.goto(new URL('/?open=Login', page.url()).href);
    await signIn(page, 'en');
    await isSignedIn();
    // Another full load with the key still failing: the new session has to be found again, and no
    // lock may stand in front of it.
    await page.goto(new URL('/', page.url()).href);
    await isSignedIn();
  },
);
