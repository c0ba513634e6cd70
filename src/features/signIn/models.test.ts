/*
 * An empty action or a reply that is no record counts as a known user.
 */
import { isNewUser } from './models';

test.each([
  [{ action: 'register' }, true],
  [{ action: 'login' }, false],
  [{ action: {} }, false],
  [null, false],
  ['login', false],
])('whether %j tells of a new user: %s', (reply, isNew) => {
  expect(isNewUser(reply)).toBe(isNew);
});
