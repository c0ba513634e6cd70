/*
 * Checks which pages remain, and in which order, after a sign-in.
 */
import { getPagesAfterSignIn } from './leaveSignIn';

/**
 * Compares names only, so the params given to ChooseCoins are not covered.
 */
const namesAfter = (names: string[], isNewUser = false) =>
  getPagesAfterSignIn(
    names.map((name) => ({ name })),
    isNewUser,
  ).map(({ name }) => name);

// Each row runs for a known and for a new user. The sign-in is the last page here, so ChooseCoins
// comes last.
it.each([
  ['the tabs', ['BottomTabs', 'Login', 'OTP'], ['BottomTabs']],
  ['a page above the tabs', ['BottomTabs', 'CoinDetail', 'Login'], ['BottomTabs', 'CoinDetail']],
  ['the first run', ['Intro', 'Login', 'OTP'], ['BottomTabs']],
  ['nowhere, by a link', ['Login'], ['BottomTabs']],
  ['a linked page of the first run', ['ChooseLanguage', 'CoinDetail', 'Login', 'OTP'], ['BottomTabs', 'CoinDetail']],
])('leads back to where the sign-in began: %s', (_where, before, after) => {
  expect(namesAfter(before)).toEqual(after);
  expect(namesAfter(before, true)).toEqual([...after, 'ChooseCoins']);
});

// ChooseCoins takes the place of OTP, below the page in front.
it('leaves a page in front that was opened meanwhile', () => {
  const pages = ['BottomTabs', 'Login', 'OTP', 'CoinDetail'];
  expect(namesAfter(pages)).toEqual(['BottomTabs', 'CoinDetail']);
  expect(namesAfter(pages, true)).toEqual(['BottomTabs', 'ChooseCoins', 'CoinDetail']);
});
