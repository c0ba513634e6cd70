/*
 * Gives signed-in users their notifications, lets them mark these as read, and keeps their
 * preferences and push tokens. Everything lives in one state object, and notifications and
 * preferences are picked from it by the id of the current user. ownOf returns the stored entries
 * themselves, so setting readAt on one of them is all it takes to save the change.
 */
import { assetBrief, assetsOf } from './coinRows.ts';
import { findAsset } from './data/assets.ts';
import { type Notification, sampleNotifications } from './data/notifications.ts';
import {
  type Api,
  type Ctx,
  currentUser,
  idsOf,
  inLanguage,
  notFound,
  origin,
  param,
  readBody,
  reply,
} from './http.ts';
import { sample } from './samples.ts';
import { SAMPLE_USER, whenUserLeaves } from './users.ts';

type Preferences = { hub: boolean; priceAlerts: boolean };

/**
 * Push tokens map to their owner and not the other way round, so one user can have several tokens.
 */
const state = sample(() => ({
  all: sampleNotifications(SAMPLE_USER),
  preferences: new Map<number, Preferences>(),
  pushTokens: new Map<string, number>(),
}));

// All three collections hold user ids, so each has to be cleared. A Map allows entries to be
// deleted while it is being looped over.
whenUserLeaves((userId) => {
  state.value.all = state.value.all.filter((entry) => entry.userId !== userId);
  state.value.preferences.delete(userId);
  for (const [token, owner] of state.value.pushTokens) if (owner === userId) state.value.pushTokens.delete(token);
});

/**
 * Lookups by id go through this list, so the id of another user's notification ends in not found.
 */
const ownOf = (c: Ctx) => state.value.all.filter((entry) => entry.userId === currentUser(c).id);
/**
 * Both switches count as on until the user first saves a choice; the default itself is not stored.
 */
const preferencesOf = (c: Ctx) => state.value.preferences.get(currentUser(c).id) ?? { hub: true, priceAlerts: true };

/**
 * A link that starts with "/" gets the origin in front, and other links pass through unchanged. An
 * empty title becomes null.
 */
const recordOf = (c: Ctx, { id, title, body, type, link, createdAt, readAt, payload, assetId }: Notification) => {
  const asset = assetId === undefined ? undefined : findAsset(assetId);
  return {
    id,
    title: title || null,
    body: body && inLanguage(c, body),
    type,
    deepLink: link?.startsWith('/') ? origin(c) + link : link,
    createdAt,
    readAt,
    payload,
    asset: asset && assetBrief(c, asset),
  };
};

const inbox = (c: Ctx): Response => {
  const category = c.req.query('category');
  // The category "price" keeps price alerts, and another non-empty value keeps everything except
  // them. Without a category both kinds stay.
  const rows = ownOf(c).filter(
    ({ type, readAt }) =>
      (!category || (category === 'price') === (type === 'price_alert')) &&
      (c.req.query('unreadOnly') !== 'true' || readAt === null),
  );
  const offset = Number(c.req.query('offset')) || 0;
  const limit = Number(c.req.query('limit')) || 50;
  // The count covers all matching entries, not just the slice: with 120 matches and an offset of
  // 100, the reply has 20 rows and a count of 120.
  return reply(
    c,
    rows.slice(offset, offset + limit).map((entry) => recordOf(c, entry)),
    { count: rows.length },
  );
};

export const notificationRoutes = (api: Api): void => {
  api.forUsers('get', '/notifications', inbox);
  api.forUsers('patch', '/notifications/read-all', (c) => {
    // Entries that were already read keep their first reading time.
    for (const entry of ownOf(c)) entry.readAt ??= new Date().toISOString();
    return reply(c);
  });
  api.forUsers('patch', '/notifications/:id/read', (c) => {
    const entry = ownOf(c).find(({ id }) => String(id) === param(c, 'id'));
    if (!entry) throw notFound();
    entry.readAt ??= new Date().toISOString();
    return reply(c);
  });
  api.forUsers('get', '/notifications/preferences', (c) => {
    const { hub, priceAlerts } = preferencesOf(c);
    return reply(c, { hub: { app: hub }, priceAlerts: { app: priceAlerts } });
  });
  api.forUsers('patch', '/notifications/preferences', async (c) => {
    const { hubApp, priceAlertsApp } = await readBody(c);
    const { hub, priceAlerts } = preferencesOf(c);
    // A field that is missing or not a boolean keeps its current value. Sending just hubApp as
    // false on the defaults stores hub false and priceAlerts true.
    state.value.preferences.set(currentUser(c).id, {
      hub: typeof hubApp === 'boolean' ? hubApp : hub,
      priceAlerts: typeof priceAlertsApp === 'boolean' ? priceAlertsApp : priceAlerts,
    });
    return reply(c);
  });
  api.forUsers('post', '/notifications/register', async (c) => {
    // Registering a known token again moves it to the current user.
    state.value.pushTokens.set(String((await readBody(c)).token), currentUser(c).id);
    return reply(c);
  });
  api.forUsers('delete', '/notifications/register', async (c) => {
    state.value.pushTokens.delete(String((await readBody(c)).token));
    return reply(c);
  });
  api.forUsers('get', '/coins/mapped', (c) =>
    reply(
      c,
      assetsOf(idsOf(c.req.query('ids'))).map((asset) => assetBrief(c, asset)),
    ),
  );
};
