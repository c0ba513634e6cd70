/*
 * Lets users keep, share, like and copy lists of coins, and lets guests browse the public ones.
 * The handlers bound in watchlistRoutes find a list in the shared `lists`, change it in place and
 * answer with the short row of itemOf or the full figures of detailOf. Changes go through ownList,
 * which admits the owner only, while readList and likeList also admit others to public lists.
 * Names that users give pass checkName before they are stored.
 */
import { callerOf } from './callers.ts';
import { assetsOf, coinRow, logoOf, percent, tidy } from './coinRows.ts';
import type { Asset } from './data/asset.ts';
import { people } from './data/people.ts';
import { changeOver, marketCapAt, now, volumeAt } from './data/prices.ts';
import { sampleWatchlists, type Watchlist } from './data/watchlists.ts';
import {
  type Api,
  badRequest,
  type Body,
  type Ctx,
  currentUser,
  notFound,
  pageOf,
  param,
  readBody,
  Refusal,
  reply,
  textOf,
} from './http.ts';
import { sample } from './samples.ts';
import { findUser, SAMPLE_USER, whenUserLeaves } from './users.ts';

const PERIODS = ['1h', '24h', '7d', '30d', '3m'] as const;

/**
 * The lists and the number for the next one sit in one sample, so a reset takes both back
 * together.
 */
const lists = sample(() => ({ next: 400, all: sampleWatchlists(SAMPLE_USER) }));

// A user leaves two traces: lists of their own and likes on those of others. The likes must go
// too, since likesOf counts them.
whenUserLeaves((userId) => {
  lists.value.all = lists.value.all.filter((list) => list.ownerId !== userId);
  for (const list of lists.value.all) list.likedBy.delete(userId);
});

const ownedBy = (userId: number) => lists.value.all.filter((list) => list.ownerId === userId);
/**
 * A fixed number from the data plus the users who liked it here: 12 and a set of 2 make 14. As a
 * set, it counts a repeated like once.
 */
const likesOf = (list: Watchlist) => list.otherLikes + list.likedBy.size;
/**
 * Accepts the flag as a boolean or as text; anything else counts as false.
 */
const isTrue = (value: unknown) => value === true || value === 'true';

/** What a row of a collection shows of a list. */
const itemOf = (c: Ctx, list: Watchlist) => {
  return {
    id: list.id,
    watchlist_id: list.id,
    user_id: list.ownerId,
    name: list.name,
    created_date: list.created,
    like_count: likesOf(list),
    user_liked: list.likedBy.has(callerOf(c) ?? 0),
    items_count: list.coins.length,
    images: assetsOf(list.coins.slice(0, 3)).map((asset) => logoOf(c, asset)),
    is_default: list.isDefault,
    is_public: list.isPublic,
  };
};

/**
 * Finds the coin with the strongest change for each period. With -1 the signs flip: changes of 5
 * and -8 become -5 and 8, so the biggest loss comes first. An unknown change counts as 0, and
 * without coins the period is left out.
 */
const extremes = (coins: Asset[], direction: 1 | -1) => {
  const time = now();
  return Object.fromEntries(
    PERIODS.flatMap((period) => {
      const best = coins
        .map((coin) => ({ coin, change: (changeOver(coin, period, time) ?? 0) * direction }))
        .toSorted((a, b) => b.change - a.change)[0]?.coin;
      return best ? [[period, { name: best.name, slug: best.slug, symbol: best.symbol }]] : [];
    }),
  );
};

const detailOf = (c: Ctx, list: Watchlist) => {
  const time = now();
  const coins = assetsOf(list.coins);
  // Deprecated coins still appear among the rows, but stay out of the sums, averages and extremes.
  const live = coins.filter((coin) => !coin.deprecated);
  const sum = (figure: (coin: Asset, time: number) => number | undefined) =>
    tidy(live.reduce((total, coin) => total + (figure(coin, time) ?? 0), 0));
  // A plain mean, not weighted by market cap: 6 and -2 give 2. Dividing by at least 1 makes a list
  // without live coins come to 0 instead of NaN.
  const average = (period: (typeof PERIODS)[number]) =>
    percent(live.reduce((total, coin) => total + (changeOver(coin, period, time) ?? 0), 0) / Math.max(live.length, 1));
  // An owner may be an account or one of the people in the data. If neither is found, the name is
  // undefined and drops out of the JSON.
  const owner = findUser(list.ownerId)?.displayName ?? people.find(({ id }) => id === list.ownerId)?.name;
  return {
    ...itemOf(c, list),
    volume: sum(volumeAt),
    market_cap: sum(marketCapAt),
    price_change_percent: Object.fromEntries(PERIODS.map((period) => [period, average(period)])),
    most_loss: extremes(live, -1),
    most_profitable: extremes(live, 1),
    coins: coins.map((coin) => coinRow(c, coin)),
    owner: { user_id: list.ownerId, display_name: owner },
  };
};

/** The list of a path, if the caller may change it. */
const ownList = (c: Ctx): Watchlist => {
  // Compared as text because the path gives a string. Someone else's public list is refused with
  // 403; a private one gives the same 404 as a list that does not exist, so the answer does not
  // reveal it.
  const list = lists.value.all.find(({ id }) => String(id) === param(c, 'id'));
  if (list?.ownerId === currentUser(c).id) return list;
  throw list?.isPublic
    ? new Refusal(403, ['این دیده‌بان به شما تعلق ندارد', 'This watchlist belongs to someone else'])
    : notFound();
};

/**
 * Returns the name so that it can be used in place, or throws. Names need to be unique only within
 * one owner, and `except` lets a list keep its own name when it is changed.
 */
const checkName = (name: string, ownerId: number, except?: Watchlist): string => {
  if (!name) throw badRequest('نام دیده‌بان را وارد کنید', 'Give the watchlist a name');
  if (ownedBy(ownerId).some((list) => list !== except && list.name === name)) {
    throw badRequest('دیده‌بانی با این نام دارید', 'You already have a watchlist with this name');
  }
  return name;
};

const markDefault = (list: Watchlist): void => {
  // Sets the flag on each of the owner's lists, so the old default loses it in the same step. The
  // list must already be stored, or it would not get the flag itself.
  for (const other of ownedBy(list.ownerId)) other.isDefault = other === list;
};

const create = (ownerId: number, fields: Partial<Watchlist>): Watchlist => {
  const list: Watchlist = {
    id: lists.value.next++,
    ownerId,
    name: '',
    created: new Date().toISOString(),
    isDefault: false,
    isPublic: false,
    coins: [],
    otherLikes: 0,
    likedBy: new Set(),
    ...fields,
  };
  lists.value.all.push(list);
  // Comes after the push, because markDefault walks the stored lists.
  if (list.isDefault) markDefault(list);
  return list;
};

const assetIds = (body: Body): number[] => {
  // Anything but an array counts as no coins, so such a request changes nothing instead of
  // failing.
  const ids = Array.isArray(body.assets) ? body.assets : [];
  return assetsOf(ids as number[]).map((asset) => asset.id);
};

const addCoins = (list: Watchlist, ids: number[]) => {
  // The set keeps first places: [1, 2] with [2, 3] becomes [1, 2, 3], so coins already there do
  // not move. A new array replaces the old one.
  list.coins = [...new Set([...list.coins, ...ids])];
};

const addToDefault = async (c: Ctx): Promise<Response> => {
  const ownerId = currentUser(c).id;
  // The body is read before the default list is looked up. With no await between the lookup and
  // create, two requests at once cannot both make a default list, and a body that fails to read
  // leaves no empty one behind.
  const ids = assetIds(await readBody(c));
  const list =
    ownedBy(ownerId).find(({ isDefault }) => isDefault) ?? create(ownerId, { name: 'دیده‌بان من', isDefault: true });
  addCoins(list, ids);
  return reply(c, detailOf(c, list));
};

/**
 * Each puts the largest or newest first. Creation times are compared as text, which follows time
 * for ISO strings of one format.
 */
const sorts: Record<string, (a: Watchlist, b: Watchlist) => number> = {
  like_count_desc: (a, b) => likesOf(b) - likesOf(a),
  created_date_desc: (a, b) => b.created.localeCompare(a.created),
  items_count_desc: (a, b) => b.coins.length - a.coins.length,
};

const publicLists = (c: Ctx): Response => {
  // Without a search text the name filter lets each public list through, since every name includes
  // an empty string. An unknown sort falls back to the number of likes.
  const search = c.req.query('search')?.trim().toLowerCase() ?? '';
  const owner = c.req.query('owner_id') ?? c.req.query('user_id');
  const rows = lists.value.all
    .filter((list) => list.isPublic && list.name.toLowerCase().includes(search))
    .filter((list) => !owner || String(list.ownerId) === owner)
    .toSorted(sorts[c.req.query('sort') ?? ''] ?? sorts.like_count_desc);
  return reply(
    c,
    pageOf(c, rows, 20).map((list) => itemOf(c, list)),
  );
};

const ownLists = (c: Ctx): Response => {
  const own = ownedBy(currentUser(c).id);
  // Answers with one list in full instead of a page of rows, or 404 when the user has no default.
  if (c.req.query('is_default') === 'true') {
    const list = own.find(({ isDefault }) => isDefault);
    if (!list) throw notFound();
    return reply(c, detailOf(c, list));
  }
  // Sorting is stable, so the second pass moves the default to the front and leaves the rest as
  // the first pass put them. Without a known sort the comparator is undefined; the objects then
  // compare as equal texts and keep their stored order.
  const rows = own
    .toSorted(sorts[c.req.query('sort') ?? ''])
    .toSorted((a, b) => Number(b.isDefault) - Number(a.isDefault));
  return reply(
    c,
    pageOf(c, rows, 20).map((list) => itemOf(c, list)),
  );
};

const readList = (c: Ctx): Response => {
  const list = lists.value.all.find(({ id }) => String(id) === param(c, 'id'));
  // A guest has no id to match an owner's, so guests reach public lists only. A hidden list and a
  // missing one give the same 404.
  if (!list || !(list.isPublic || list.ownerId === c.get('user')?.id)) throw notFound();
  return reply(c, detailOf(c, list));
};

const changeList = async (c: Ctx): Promise<Response> => {
  const list = ownList(c);
  const body = await readBody(c);
  // The name is the only field that can be refused, and it is checked first, so a refused request
  // leaves the other fields untouched.
  if (body.name !== undefined) list.name = checkName(textOf(body.name), list.ownerId, list);
  if (body.is_public !== undefined) list.isPublic = isTrue(body.is_public);
  // There are three cases: true takes the default over from the owner's other lists, any other
  // value sent gives it up, and a missing field changes nothing.
  if (isTrue(body.is_default)) markDefault(list);
  else if (body.is_default !== undefined) list.isDefault = false;
  return reply(c, detailOf(c, list));
};

const likeList = async (c: Ctx): Promise<Response> => {
  const list = lists.value.all.find(({ id }) => String(id) === param(c, 'id'));
  const user = currentUser(c);
  // A private list can be liked by its owner alone; for others it does not exist.
  if (!list || !(list.isPublic || list.ownerId === user.id)) throw notFound();
  // Sets the wanted state instead of switching it, so a repeated request has no further effect.
  if (isTrue((await readBody(c)).liked)) list.likedBy.add(user.id);
  else list.likedBy.delete(user.id);
  return reply(c);
};

const cloneList = async (c: Ctx): Promise<Response> => {
  const user = currentUser(c);
  const body = await readBody(c);
  // Only public lists can be copied; even the caller's own private list gives 404 here.
  const source = lists.value.all.find(({ id, isPublic }) => isPublic && String(id) === textOf(body.public_list_id));
  if (!source) throw notFound();
  const name = checkName(textOf(body.name), user.id);
  // The coins are copied into a new array, so the two lists do not share one. The rest comes from
  // the defaults of create: private, not the default, and without likes.
  return reply(c, itemOf(c, create(user.id, { name, coins: [...source.coins] })));
};

export const watchlistRoutes = (api: Api): void => {
  // The same path serves two audiences: guests get the public lists, users their own.
  api.forGuests('get', '/watchlist', publicLists);
  api.forUsers('get', '/watchlist', ownLists);
  api.forUsers('post', '/watchlist', async (c) => {
    const user = currentUser(c);
    const body = await readBody(c);
    const name = checkName(textOf(body.name), user.id);
    return reply(
      c,
      itemOf(c, create(user.id, { name, isDefault: isTrue(body.is_default), isPublic: isTrue(body.is_public) })),
    );
  });
  api.forUsers('post', '/watchlist/default-list/add-coins', addToDefault);
  api.forUsers('post', '/watchlist/default/add', addToDefault);
  api.forUsers('post', '/watchlist/clone', cloneList);
  api.forAll('get', '/watchlist/:id', readList);
  api.forUsers('patch', '/watchlist/:id', changeList);
  api.forUsers('delete', '/watchlist/:id', (c) => {
    const list = ownList(c);
    // Removing the default list leaves the user without one until another is chosen or
    // addToDefault makes it anew.
    lists.value.all = lists.value.all.filter((other) => other !== list);
    return reply(c);
  });
  api.forUsers('patch', '/watchlist/:id/items/order', async (c) => {
    const list = ownList(c);
    // Ids that are not in the list are dropped, so a new order cannot add coins.
    const order = assetIds(await readBody(c)).filter((id) => list.coins.includes(id));
    // Coins that the order does not name follow in their old sequence: an order of [3, 1] for [1,
    // 2, 3] gives [3, 1, 2]. An incomplete order therefore loses nothing.
    list.coins = [...new Set([...order, ...list.coins])];
    return reply(c);
  });
  api.forUsers('post', '/watchlist/:id/add-coin', async (c) => {
    const list = ownList(c);
    addCoins(list, assetIds(await readBody(c)));
    return reply(c, detailOf(c, list));
  });
  api.forUsers('delete', '/watchlist/:id/remove-coin', async (c) => {
    const list = ownList(c);
    const gone = assetIds(await readBody(c));
    // Ids that the list does not hold are passed over, so removing a coin twice does no harm.
    list.coins = list.coins.filter((id) => !gone.includes(id));
    return reply(c, detailOf(c, list));
  });
  api.forUsers('post', '/watchlist/:id/like', likeList);
};
