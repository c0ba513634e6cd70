/*
 * Runs getThreadFooter over a table of reply counts and compares the whole footer, or its absence.
 */
import { getThreadFooter } from './threadFooter';

// The first entry fills the %s in the test name. With five counted and none loaded, rest is 5 - 1
// = 4, as the preview already shows one.
test.each([
  ['one reply, not opened', { counted: 1, loaded: 0, hasOlder: true }, { action: 'open', isOnly: true, rest: 0 }],
  ['five replies, not opened', { counted: 5, loaded: 0, hasOlder: true }, { action: 'open', isOnly: false, rest: 4 }],
  ['two of five', { counted: 5, loaded: 2, hasOlder: true }, { action: 'open', isOnly: false, rest: 3 }],
  ['all', { counted: 5, loaded: 5, hasOlder: true }, { action: 'close', isOnly: false, rest: 0 }],
  ['fewer than counted', { counted: 5, loaded: 3, hasOlder: false }, { action: 'close', isOnly: false, rest: 0 }],
  ['more than counted', { counted: 1, loaded: 2, hasOlder: true }, { action: 'close', isOnly: false, rest: 0 }],
  ['none of those counted', { counted: 2, loaded: 0, hasOlder: false }, undefined],
])('the way on from a thread with %s', (_thread, replies, footer) => {
  expect(getThreadFooter(replies)).toEqual(footer);
});
