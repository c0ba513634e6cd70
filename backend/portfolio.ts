/*
 * Keeps the portfolios of signed-in users and answers with their holdings, transactions and value
 * over time. Handlers for a single portfolio first go through portfolioOf, which searches only the
 * user's own ones. Just the transactions are stored; values, profits and totals are worked out
 * from them for each reply. Adding, changing or deleting a single transaction ends in
 * replaceTransactions, which checks the complete new list before it takes effect.
 */
import { historyRow, instants } from './charts.ts';
import { assetBrief } from './coinRows.ts';
import { findAsset } from './data/assets.ts';
import { type Portfolio, samplePortfolios, type Transaction } from './data/portfolios.ts';
import { dollarInToman, now } from './data/prices.ts';
import {
  type Api,
  badRequest,
  type Body,
  type Ctx,
  currentUser,
  notFound,
  param,
  readBody,
  reply,
  textOf,
} from './http.ts';
import { holdingsOf, holdingSums, isOversold, valueAt } from './portfolioSums.ts';
import { sample } from './samples.ts';
import { SAMPLE_USER, whenUserLeaves } from './users.ts';

/**
 * One counter numbers both new portfolios and new transactions, so a number is not handed out
 * twice.
 */
const state = sample(() => ({ next: 10_000, all: samplePortfolios(SAMPLE_USER) }));

whenUserLeaves((userId) => {
  state.value.all = state.value.all.filter((portfolio) => portfolio.userId !== userId);
});

const ownOf = (c: Ctx) => state.value.all.filter((portfolio) => portfolio.userId === currentUser(c).id);

/**
 * Another user's portfolio gives the same not found answer as an id that doesn't exist.
 */
const portfolioOf = (c: Ctx): Portfolio => {
  const portfolio = ownOf(c).find(({ id }) => id === param(c, 'id'));
  if (!portfolio) throw notFound();
  return portfolio;
};

const entryOf = ({ id, name, emoji, color, createdAt, modifiedAt }: Portfolio) => ({
  id,
  name,
  emoji,
  color,
  created_at: createdAt,
  modified_at: modifiedAt,
});

/**
 * One time is used for all holdings, so their values belong to the same moment and can be added
 * up.
 */
const assetsIn = (c: Ctx, portfolio: Portfolio) => {
  const time = now();
  return holdingsOf(portfolio).map(({ asset, transactions }) => ({
    asset_id: asset.id,
    ...assetBrief(c, asset),
    color: asset.color,
    deprecated: asset.deprecated ?? false,
    ...holdingSums(asset, transactions, time),
  }));
};

const detailOf = (c: Ctx, portfolio: Portfolio) => {
  const assets = assetsIn(c, portfolio);
  // Adds one field over the same rows that the reply lists, so totals and rows agree. A portfolio
  // without holdings gives 0.
  const sum = (field: 'value_usd' | 'value_irt' | 'pnl_usd' | 'pnl_irt' | 'total_spent_usd') =>
    assets.reduce((total, asset) => total + asset[field], 0);
  return {
    ...entryOf(portfolio),
    value_usd: sum('value_usd'),
    value_irt: String(sum('value_irt')),
    pnl_usd: sum('pnl_usd'),
    pnl_irt: String(sum('pnl_irt')),
    total_spent_usd: sum('total_spent_usd'),
    assets,
  };
};

/**
 * Totals are derived here and not stored. An amount of 2 at 100 dollars with a rate of 50,000
 * gives 200 dollars and 10,000,000 toman.
 */
const transactionRecord = (portfolio: Portfolio, row: Transaction) => ({
  id: row.id,
  portfolio: portfolio.id,
  asset_id: row.assetId,
  type: row.isBuy ? 'buy' : 'sell',
  time: row.time,
  created_at: row.createdAt,
  updated_at: row.updatedAt,
  amount: row.amount,
  unit_price_usd: row.unitPrice,
  usd_irt_rate: row.dollarRate,
  total_price_usd: row.amount * row.unitPrice,
  total_price_irt: row.amount * row.unitPrice * row.dollarRate,
});

/**
 * Checks a transaction body and returns the fields a user may set. The id, asset and creation time
 * are not among them, so a change cannot touch those.
 */
const fieldsOf = (body: Body) => {
  const amount = Number(body.amount);
  const time = textOf(body.time);
  // Written as a negation so that NaN, which a missing or non-numeric amount becomes, is refused
  // along with zero and negative numbers.
  if (!(amount > 0)) throw badRequest('مقدار باید بیشتر از صفر باشد', 'The amount must be above 0');
  // The price has to be a real number in the body, while an amount sent as the text "2" is
  // converted and accepted.
  if (typeof body.unit_price_usd !== 'number') throw badRequest('قیمت را وارد کنید', 'Enter a price');
  if (Number.isNaN(Date.parse(time))) throw badRequest('تاریخ درست نیست', 'The date is not valid');
  // Without a rate in the body, the dollar rate at the time of the transaction is used, not
  // today's.
  return {
    isBuy: body.type !== 'sell',
    amount,
    time,
    unitPrice: body.unit_price_usd,
    dollarRate: typeof body.usd_irt_rate === 'number' ? body.usd_irt_rate : dollarInToman(Date.parse(time)),
    updatedAt: new Date().toISOString(),
  };
};

/** Takes over the new transactions unless one of their assets was sold without being held. */
const replaceTransactions = (portfolio: Portfolio, transactions: Transaction[]): void => {
  // The check runs on a copy, so a refusal leaves the stored portfolio as it was.
  const next = { ...portfolio, transactions };
  if (holdingsOf(next).some((holding) => isOversold(holding.transactions))) {
    throw badRequest('مقدار فروش از دارایی شما در آن زمان بیشتر است', 'You did not hold that much at that time');
  }
  // Changes the stored object in place. The state and the caller hold the same object, so nothing
  // has to be put back into the list.
  Object.assign(portfolio, { transactions, modifiedAt: new Date().toISOString() });
};

const transactionOf = (c: Ctx, portfolio: Portfolio): Transaction => {
  const row = portfolio.transactions.find(({ id }) => String(id) === param(c, 'transactionId'));
  if (!row) throw notFound();
  return row;
};

const checkName = (body: Body): string => {
  const name = textOf(body.name);
  if (!name) throw badRequest('نام سبد را وارد کنید', 'Give the portfolio a name');
  return name;
};

const createPortfolio = async (c: Ctx): Promise<Response> => {
  const created = new Date().toISOString();
  // The number is taken before the name is checked, so a refused name leaves a gap in the ids. The
  // portfolio joins the list only once it is complete.
  const portfolio: Portfolio = {
    id: `p-${state.value.next++}`,
    userId: currentUser(c).id,
    name: checkName(await readBody(c)),
    emoji: '💼',
    color: '#2563eb',
    createdAt: created,
    modifiedAt: created,
    transactions: [],
  };
  state.value.all.push(portfolio);
  return reply(c, detailOf(c, portfolio));
};

const addTransaction = async (c: Ctx): Promise<Response> => {
  const portfolio = portfolioOf(c);
  const asset = findAsset(param(c, 'assetId'));
  if (!asset) throw notFound();
  const fields = fieldsOf(await readBody(c));
  // A new row has equal creation and update times, because both come from the one value made in
  // fieldsOf.
  const row: Transaction = { id: state.value.next++, assetId: asset.id, createdAt: fields.updatedAt, ...fields };
  replaceTransactions(portfolio, [...portfolio.transactions, row]);
  return reply(c, transactionRecord(portfolio, row));
};

const changeTransaction = async (c: Ctx): Promise<Response> => {
  const portfolio = portfolioOf(c);
  const old = transactionOf(c, portfolio);
  // The old row supplies id, asset and creation time; the rest is overwritten. The body therefore
  // has to bring amount, price and time on each change, not just the field that differs.
  const row = { ...old, ...fieldsOf(await readBody(c)) };
  // Swaps the row in its old position. The comparison is by object, so old must be the very row
  // found in this portfolio.
  replaceTransactions(
    portfolio,
    portfolio.transactions.map((other) => (other === old ? row : other)),
  );
  return reply(c, transactionRecord(portfolio, row));
};

export const portfolioRoutes = (api: Api): void => {
  api.forUsers('get', '/portfolio', (c) => {
    const own = ownOf(c);
    // The plain list carries no sums. With is_default set to "true" the user's first portfolio is
    // returned in full, or not found if there is none.
    if (c.req.query('is_default') !== 'true') return reply(c, own.map(entryOf));
    if (!own[0]) throw notFound();
    return reply(c, detailOf(c, own[0]));
  });
  api.forUsers('post', '/portfolio', createPortfolio);
  api.forUsers('get', '/portfolio/:id', (c) => reply(c, detailOf(c, portfolioOf(c))));
  api.forUsers('patch', '/portfolio/:id', async (c) => {
    const portfolio = portfolioOf(c);
    portfolio.name = checkName(await readBody(c));
    return reply(c, detailOf(c, portfolio));
  });
  api.forUsers('delete', '/portfolio/:id', (c) => {
    const gone = portfolioOf(c);
    state.value.all = state.value.all.filter((portfolio) => portfolio !== gone);
    return reply(c);
  });
  api.forUsers('get', '/portfolio/:id/charts/line', (c) => {
    const portfolio = portfolioOf(c);
    // Including the present gives Math.min a value even without transactions, where it would
    // otherwise return Infinity. It also keeps a transaction dated in the future from moving the
    // start past now.
    const first = Math.min(now(), ...portfolio.transactions.map(({ time }) => Date.parse(time)));
    // A portfolio without transactions gets an empty chart.
    const times = portfolio.transactions.length > 0 ? instants(c.req.query('range'), first) : [];
    return reply(
      c,
      times.map((time) => historyRow(time, valueAt(portfolio, time))),
    );
  });
  api.forUsers('get', '/portfolio/:id/assets/:assetId', (c) => {
    const asset = assetsIn(c, portfolioOf(c)).find(({ asset_id: id }) => String(id) === param(c, 'assetId'));
    if (!asset) throw notFound();
    return reply(c, asset);
  });
  api.forUsers('delete', '/portfolio/:id/assets/:assetId', (c) => {
    const portfolio = portfolioOf(c);
    // All rows of the asset go at once, so no sale can be left without its purchase and the
    // oversold check isn't needed.
    portfolio.transactions = portfolio.transactions.filter(({ assetId }) => String(assetId) !== param(c, 'assetId'));
    return reply(c);
  });
  api.forUsers('get', '/portfolio/:id/assets/:assetId/transactions', (c) => {
    const portfolio = portfolioOf(c);
    // Latest first by the time of the trade, not by when it was entered.
    const rows = portfolio.transactions
      .filter(({ assetId }) => String(assetId) === param(c, 'assetId'))
      .toSorted((a, b) => Date.parse(b.time) - Date.parse(a.time));
    return reply(
      c,
      rows.map((row) => transactionRecord(portfolio, row)),
    );
  });
  api.forUsers('post', '/portfolio/:id/assets/:assetId/transactions', addTransaction);
  api.forUsers('patch', '/portfolio/:id/transactions/:transactionId', changeTransaction);
  api.forUsers('delete', '/portfolio/:id/transactions/:transactionId', (c) => {
    const portfolio = portfolioOf(c);
    const gone = transactionOf(c, portfolio);
    // Deleting needs the check as well, since later sales may depend on the row. After buying 5
    // and selling 5, deleting the purchase is refused, while deleting the sale goes through.
    replaceTransactions(
      portfolio,
      portfolio.transactions.filter((row) => row !== gone),
    );
    return reply(c);
  });
};
