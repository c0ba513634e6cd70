/*
 * Keeps accounts and their sign-in tokens in memory. A token is a random string; issue records in
 * `tokens` what it stands for, and findToken checks kind and expiry there. A sign-in yields four
 * tokens, access and refresh for both app and widget, which share a family so that endSignIn can
 * end them together. Users, tokens and the id counter are samples and go back to their start on a
 * reset.
 */
import { randomBytes } from 'node:crypto';

import { sample } from './samples.ts';

export type User = {
  id: number;
  login: string;
  displayName: string;
  countryCode: string;
  phone: string;
  email: string;
  googleId?: string;
  password: string;
  registeredOn: string;
  avatar?: string;
};

const MINUTE = 60_000;
/**
 * Read once when the module loads, in milliseconds: the defaults are 15 minutes (900,000) and 30
 * days (2,592,000,000).
 */
const lifetimes = {
  access: Number(process.env.ACCESS_TOKEN_MINUTES ?? 15) * MINUTE,
  refresh: Number(process.env.REFRESH_TOKEN_DAYS ?? 30) * 24 * 60 * MINUTE,
};

type Scope = 'app' | 'widget';
type Token = { userId: number; kind: 'access' | 'refresh'; scope: Scope; family: string; expires: number };

const tokens = sample(() => new Map<string, Token>());

/** The user who has some of everything. */
export const SAMPLE_USER = 1001;

export const users = sample<User[]>(() => [
  {
    id: SAMPLE_USER,
    login: 'sara_m',
    displayName: 'سارا محمدی',
    countryCode: '+98',
    phone: '9120000001',
    email: 'sara@example.com',
    password: '123456',
    registeredOn: '2024-02-11T08:30:00.000Z',
    avatar: 'users/sara_m',
  },
  {
    id: 1002,
    login: 'new_reader',
    displayName: 'کاربر تازه',
    countryCode: '+98',
    phone: '9120000002',
    email: 'new@example.com',
    password: '123456',
    registeredOn: '2026-11-02T10:00:00.000Z',
  },
]);

export const findUser = (id: number): User | undefined => users.value.find((user) => user.id === id);

/**
 * The first added user gets 2001, clear of the sample users. A counter of its own means that a
 * removed user's id is not given out again before a reset.
 */
const lastId = sample(() => ({ id: 2000 }));

export const addUser = (fields: Partial<User>): User => {
  lastId.value.id += 1;
  const { id } = lastId.value;
  // The given fields are spread last and replace any default, the id included.
  const user: User = {
    id,
    login: `user_${id}`,
    displayName: `user_${id}`,
    countryCode: '',
    phone: '',
    email: '',
    password: '123456',
    registeredOn: new Date().toISOString(),
    ...fields,
  };
  users.value.push(user);
  return user;
};

const issue = (userId: number, kind: Token['kind'], scope: Scope, family: string): string => {
  // 24 random bytes make a string of 32 characters that is fit for a header or an address.
  const text = randomBytes(24).toString('base64url');
  tokens.value.set(text, { userId, kind, scope, family, expires: Date.now() + lifetimes[kind] });
  return text;
};

const issuePair = (userId: number, scope: Scope, family: string) => {
  return {
    access_token: issue(userId, 'access', scope, family),
    refresh_token: issue(userId, 'refresh', scope, family),
  };
};

export type TokenPair = ReturnType<typeof issuePair>;

/** A pair for the app and one for the home-screen widget; both end with the same sign-out. */
export const issueTokens = (userId: number, family: string = randomBytes(9).toString('base64url')) => {
  return { ...issuePair(userId, 'app', family), child_tokens: { widget: issuePair(userId, 'widget', family) } };
};

/**
 * Takes the header with or without "Bearer ". The kind must match, so a refresh token does not
 * pass as an access token. An expired token counts as unknown, but its entry stays in the map.
 */
const findToken = (header: string | undefined, kind: Token['kind']): { text: string; token: Token } | undefined => {
  const text = header?.replace(/^Bearer /i, '') ?? '';
  const token = tokens.value.get(text);
  return token?.kind === kind && token.expires > Date.now() ? { text, token } : undefined;
};

/**
 * Widget tokens are turned down unless the caller lists their scope.
 */
export const userOfAccessToken = (header: string | undefined, scopes: Scope[] = ['app']): User | undefined => {
  const found = findToken(header, 'access');
  return found && scopes.includes(found.token.scope) ? findUser(found.token.userId) : undefined;
};

/** Ends the refresh token and gives a new pair of its kind; undefined for an unknown or ended one. */
export const renewTokens = (header: string | undefined): TokenPair | undefined => {
  const found = findToken(header, 'refresh');
  if (!found) return undefined;
  // A refresh token works once. The new pair keeps user, scope and family, so a later sign-out
  // still reaches it; the earlier access token runs on until it expires.
  tokens.value.delete(found.text);
  return issuePair(found.token.userId, found.token.scope, found.token.family);
};

/**
 * Like renewTokens, but gives the full set for app and widget in the old family, for a client that
 * holds just one pair.
 */
export const upgradeTokens = (header: string | undefined): ReturnType<typeof issueTokens> | undefined => {
  const found = findToken(header, 'refresh');
  if (!found) return undefined;
  tokens.value.delete(found.text);
  return issueTokens(found.token.userId, found.token.family);
};

export const endSignIn = (header: string | undefined): boolean => {
  const found = findToken(header, 'refresh');
  if (!found) return false;
  // Takes access tokens too, so the sign-out holds at once instead of when they expire. Deleting
  // from a Map while walking it is allowed.
  for (const [text, token] of tokens.value) if (token.family === found.token.family) tokens.value.delete(text);
  return true;
};

/**
 * Filled when modules such as the stories and watchlists load. It is not a sample, so a reset
 * leaves the registrations in place.
 */
const removals: ((userId: number) => void)[] = [];

/** Lets a service forget what a user owned when the account is deleted. */
export const whenUserLeaves = (forget: (userId: number) => void): void => {
  removals.push(forget);
};

export const removeUser = (id: number): void => {
  // The services forget first, while the account is still there. The tokens must go as well:
  // renewTokens does not look the user up, so a refresh token left behind could still be renewed.
  for (const forget of removals) forget(id);
  users.value = users.value.filter((user) => user.id !== id);
  for (const [text, token] of tokens.value) if (token.userId === id) tokens.value.delete(text);
};

export const expireTokens = (refreshToo: boolean): void => {
  // A time of 0 is always past, so findToken refuses the token. Ending only access tokens leaves
  // clients able to renew.
  for (const token of tokens.value.values()) if (token.kind === 'access' || refreshToo) token.expires = 0;
};
