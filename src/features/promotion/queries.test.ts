/*
 * Checks the wait before the next banner request, with a fixed clock.
 */
import { getStickyBannerWait } from './queries';

const hour = 3_600_000;
const now = 100 * hour;

// A failure counts like a reply: two hours after it, two remain. Half a second left is raised to
// the shortest wait.
test.each([
  ['a good reply an hour ago', { dataUpdatedAt: now - hour, errorUpdatedAt: 0 }, 3 * hour],
  ['a failure after it', { dataUpdatedAt: now - 5 * hour, errorUpdatedAt: now - 2 * hour }, 2 * hour],
  ['a reply that is nearly four hours old', { dataUpdatedAt: now - 4 * hour + 500, errorUpdatedAt: 0 }, 1000],
  ['nothing yet', { dataUpdatedAt: 0, errorUpdatedAt: 0 }, 4 * hour],
])('the next banner after %s', (_name, fetched, wait) => {
  expect(getStickyBannerWait(fetched, now)).toBe(wait);
});
