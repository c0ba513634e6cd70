/*
 * Plays sequences of visitors against `receiveVisitor` and checks after each step what becomes of
 * the page. The owner returned by one step goes into the next, so each case tells the history of a
 * single page.
 */
import { type PageOwner, receiveVisitor } from './pageOwner';

/**
 * A number is a user whose profile has come; 'unknown' is somebody signed in whose profile has
 * not.
 */
type Step = [event: 'guest' | 'unknown' | number, expected: 'stays' | 'is withheld' | 'begins anew'];

const SARA = 1;
const REZA = 2;

it.each<[string, Step[]]>([
  [
    'a guest who signs in',
    [
      ['guest', 'stays'],
      ['unknown', 'stays'],
      [SARA, 'stays'],
    ],
  ],
  [
    'a user who comes back',
    [
      [SARA, 'stays'],
      ['guest', 'stays'],
      ['unknown', 'is withheld'],
      [SARA, 'stays'],
    ],
  ],
  [
    'another user',
    [
      [SARA, 'stays'],
      ['guest', 'stays'],
      ['unknown', 'is withheld'],
      [REZA, 'begins anew'],
      [REZA, 'stays'],
    ],
  ],
  [
    'another user who signs in at once',
    [
      [SARA, 'stays'],
      ['unknown', 'is withheld'],
      [REZA, 'begins anew'],
    ],
  ],
  [
    'somebody who has gone before their profile came, and the former user',
    [
      [SARA, 'stays'],
      ['unknown', 'is withheld'],
      ['guest', 'stays'],
      ['unknown', 'is withheld'],
      [SARA, 'stays'],
    ],
  ],
  [
    'a user after one whose profile never came',
    [
      ['unknown', 'stays'],
      ['guest', 'stays'],
      ['unknown', 'is withheld'],
      [SARA, 'begins anew'],
    ],
  ],
])('a page for %s', (_who, steps) => {
  let owner: PageOwner;
  // Each signal stands for one sign-in and is compared by identity. In the first case the page
  // belongs to the signal at 'unknown'; 1 then arrives with the same signal, so the page stays and
  // its owner becomes 1.
  let session = new AbortController().signal;
  let former: Step[0] | undefined;
  for (const [visitor, expected] of steps) {
    // a profile that comes belongs to the sign-in before it
    if (former !== 'unknown' || typeof visitor !== 'number') session = new AbortController().signal;
    former = visitor;
    const isSignedIn = visitor !== 'guest';
    const reception = receiveVisitor(owner, { session, isSignedIn, id: typeof visitor === 'number' ? visitor : 0 });
    owner = reception.owner;
    const outcome = reception.beginsAnew ? 'begins anew' : reception.isWithheld ? 'is withheld' : 'stays';
    // The visitor stands on both sides only so that a failure shows the step it happened in.
    expect([visitor, outcome]).toEqual([visitor, expected]);
  }
});
