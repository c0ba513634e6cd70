import { isAxiosError } from 'axios';

import { isWithheld, storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { checkJwtIsExist } from '@/core/utils/account';
import { readRecord } from '@/data/requests/readers';
import {
  clearPortfolioWidgetAuth,
  hasPortfolioWidgetAuth,
  syncPortfolioWidgetAuth,
  type TokenPair,
} from '@/data/widgetCredentials';
import { clearWebCookies } from '@/platform/webCookies';

import { formerPush } from './formerPush';
import { logOutFunction } from './logout';
import { changeOwner, currentSession } from './owner';
import { postRefreshToken, readPair } from './tokenPair';

const { ASYNC_ACCESS_TOKEN, ASYNC_REFRESH_TOKEN, ASYNC_PORTFOLIO_WIDGET_AUTH_PROVISIONED } = StorageKeys;

const readWidgetPair = (reply: Record<string, unknown>) => readPair(readRecord(readRecord(reply.child_tokens).widget));

const storePair = ({ accessToken, refreshToken: token }: TokenPair) => {
  storage.set(ASYNC_ACCESS_TOKEN, accessToken);
  storage.set(ASYNC_REFRESH_TOKEN, token);
};

/** Hands the widget its own pair and notes that it took it. */
const provisionWidget = async (pair: TokenPair) => {
  const session = currentSession();
  const isTaken = await syncPortfolioWidgetAuth(pair);
  if (isTaken && !session.aborted) storage.set(ASYNC_PORTFOLIO_WIDGET_AUTH_PROVISIONED, 'true');
  return isTaken;
};

/** A sign-in that the phone keeps back is replaced like one that has ended, with the lock that nobody can open. */
const forgetWithheldLock = () => {
  const { ASYNC_PINCODE, ASYNC_BIOMETRIC, ASYNC_LOCK_TYPE } = StorageKeys;
  if (!isWithheld(ASYNC_ACCESS_TOKEN) || !isWithheld(ASYNC_PINCODE)) return;
  [ASYNC_LOCK_TYPE, ASYNC_BIOMETRIC, ASYNC_PINCODE].forEach(storage.remove);
};

/** Signs the user of a sign-in reply in. False when it holds no tokens. */
export const persistAuthTokenPayload = (payload: unknown) => {
  const reply = readRecord(payload);
  const pair = readPair(reply);
  if (!pair) return false;
  forgetWithheldLock();
  storePair(pair);
  formerPush.isReplaced();
  void changeOwner();

  const widgetPair = readWidgetPair(reply);
  if (widgetPair) {
    void provisionWidget(widgetPair);
  } else {
    storage.remove(ASYNC_PORTFOLIO_WIDGET_AUTH_PROVISIONED);
    void clearPortfolioWidgetAuth();
  }
  return true;
};

const storedRefreshToken = () => storage.get(ASYNC_REFRESH_TOKEN) ?? '';

/** The one request for new tokens that may be under way, with the refresh token it was sent with. */
let tokenRequest: { sent: string; outcome: Promise<boolean> } | undefined;

const requestTokens = (work: (sent: string) => Promise<boolean>) => {
  const sent = storedRefreshToken();
  const free = () => {
    if (tokenRequest === request) tokenRequest = undefined;
  };
  const request = { sent, outcome: work(sent).finally(free) };
  tokenRequest = request;
  return request.outcome;
};

/** Whether the user is to be signed out: a late refusal must not reach somebody who signed in since. */
const endsSignIn = (failure: unknown, sent: string) =>
  isAxiosError(failure) && failure.response?.status === 401 && sent !== '' && sent === storedRefreshToken();

const refresh = async (sent: string) => {
  try {
    const pair = readPair(await postRefreshToken('/refresh-token', sent));
    if (!pair) throw new Error('Invalid token structure received from server');
    if (sent !== storedRefreshToken()) throw new Error('The sign-in has changed');
    storePair(pair);
    return true;
  } catch (failure) {
    if (endsSignIn(failure, sent)) void logOutFunction({ hasEnded: true });
    throw failure;
  }
};

/** Gets new tokens, once for all who ask at the same time. Fails when there are none. */
export const refreshToken = () =>
  tokenRequest?.sent === storedRefreshToken() ? tokenRequest.outcome : requestTokens(refresh);

const upgrade = async (sent: string) => {
  try {
    const reply = await postRefreshToken('/upgrade-app-tokens', sent);
    const pair = readPair(reply);
    if (!pair || sent !== storedRefreshToken()) return false;
    storePair(pair);
    const widgetPair = readWidgetPair(reply);
    return widgetPair ? await provisionWidget(widgetPair) : false;
  } catch (failure) {
    if (endsSignIn(failure, sent)) await logOutFunction({ hasEnded: true });
    return false;
  }
};

const upgradeAfterRefresh = async () => {
  try {
    await tokenRequest?.outcome;
  } catch {
    return false;
  }
  return storedRefreshToken() ? requestTokens(upgrade) : false;
};

let pendingUpgrade: Promise<boolean> | undefined;

/** Gets new tokens together with a pair for the widget. Whether the widget took it; never fails. */
export const upgradeAppTokens = () => {
  pendingUpgrade ??= upgradeAfterRefresh().finally(() => {
    pendingUpgrade = undefined;
  });
  return pendingUpgrade;
};

/** At every start: a widget that came with an update of the app gets its tokens. Never fails. */
export const ensureLegacyPortfolioWidgetAuth = async () => {
  if (!checkJwtIsExist()) {
    if (isWithheld(ASYNC_ACCESS_TOKEN) || isWithheld(ASYNC_REFRESH_TOKEN)) return;
    // earlier versions left those of whoever signed out
    clearWebCookies();
    await clearPortfolioWidgetAuth();
    return;
  }
  if (storage.get(ASYNC_PORTFOLIO_WIDGET_AUTH_PROVISIONED) === 'true') return;
  const isProvisioned = await hasPortfolioWidgetAuth();
  if (isProvisioned) storage.set(ASYNC_PORTFOLIO_WIDGET_AUTH_PROVISIONED, 'true');
  if (isProvisioned === false) await upgradeAppTokens();
};

export const repairPortfolioWidgetAuth = async () => {
  if (!checkJwtIsExist()) return 'login-required';
  return (await upgradeAppTokens()) ? 'repaired' : 'failed';
};
