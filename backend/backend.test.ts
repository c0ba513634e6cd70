import { app } from './app.ts';

type Row = Record<string, unknown> & { id: number; slug?: string };
type Reply<T> = { data: T; meta?: Record<string, unknown> };

const DATA = '/app/api/v1';

const call = async <T>(method: string, path: string, token = '', body?: object) => {
  const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json', arcaptcha: 'test' };
  const response = await app.request(path, { method, headers, body: body && JSON.stringify(body) });
  return { ...((await response.json()) as Reply<T>), status: response.status };
};

const allPages = async (path: string): Promise<Row[]> => {
  const rows: Row[] = [];
  for (let page = 1; ; page++) {
    const { data } = await call<Row[]>('GET', `${DATA}/pub${path}${path.includes('?') ? '&' : '?'}page=${page}`);
    if (data.length === 0) return rows;
    rows.push(...data.filter((row) => row.slug));
  }
};

type Tokens = { access_token: string; refresh_token: string };

const signIn = async (phone: string) => {
  const address = { country_code: '+98', phone_no: phone };
  await call('POST', '/account/v1/send-otp-phone', '', { type: 'login', ...address });
  return call<Tokens>('POST', '/account/v1/one-click-phone', '', { otp: '12345', ...address });
};

// prices move with the clock, also between two pages of one list
const now = Date.now();

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await app.request('/stand-in/reset', { method: 'POST' });
});

test('pages hold every asset exactly once, whatever the order', async () => {
  for (const sort of ['rank_asc', 'name_desc', 'price_change_1y_desc']) {
    const rows = await allPages(`/market?sort=${sort}`);
    expect(rows.length).toBeGreaterThan(300);
    expect(new Set(rows.map((row) => row.id)).size).toBe(rows.length);
  }
});

test('sorting puts missing figures last in both directions', async () => {
  for (const direction of ['asc', 'desc']) {
    const rows = await allPages(`/market?sort=price_change_1y_${direction}`);
    const changes = rows.map((row) => row.price_change_percent_1y);
    const firstGap = changes.indexOf(undefined);
    expect(firstGap).toBeGreaterThan(0);
    expect(changes.slice(firstGap).every((change) => change === undefined)).toBe(true);
    const known = changes.slice(0, firstGap).map(Number);
    expect(known).toEqual(known.toSorted((a, b) => (direction === 'asc' ? a - b : b - a)));
  }
});

test('a list, a detail and the end of a chart tell the same price', async () => {
  const row = (await allPages('/market?search=ethereum'))[0]!;
  const detail = await call<Row>('GET', `${DATA}/pub/market/ethereum`);
  const chart = await call<[number, number][]>('GET', `${DATA}/pub/market/chart/coin?id=${row.id}&range=1y`);
  for (const price of [detail.data.usd, chart.data.at(-1)?.[1]]) {
    expect(Number(price) / Number(row.usd)).toBeCloseTo(1, 3);
  }
});

test('an expired access token is renewed once, and only by an unused refresh token', async () => {
  const { data: tokens } = await signIn('9120000001');
  await app.request('/stand-in/expire', { method: 'POST' });
  expect((await call('GET', '/profile/v1/me', tokens.access_token)).status).toBe(401);
  const renewed = await call<Tokens>('POST', '/account/v1/refresh-token', tokens.refresh_token);
  expect((await call('GET', '/profile/v1/me', renewed.data.access_token)).status).toBe(200);
  expect((await call('POST', '/account/v1/refresh-token', tokens.refresh_token)).status).toBe(401);
  await call('POST', '/account/v1/logout', renewed.data.refresh_token);
  expect((await call('GET', '/profile/v1/me', renewed.data.access_token)).status).toBe(401);
});

test('a code works once and only for the address that asked for it', async () => {
  await signIn('9120000001');
  const again = { otp: '12345', country_code: '+98', phone_no: '9120000001' };
  expect((await call('POST', '/account/v1/one-click-phone', '', again)).status).toBe(400);
});

test('lists of another user are neither read nor changed', async () => {
  const owner = (await signIn('9120000001')).data.access_token;
  const other = (await signIn('9120000002')).data.access_token;
  const { data: list } = await call<Row>('POST', `${DATA}/watchlist`, owner, { name: 'Mine', is_public: false });
  expect((await call('GET', `${DATA}/watchlist/${list.id}`, other)).status).toBe(404);
  expect((await call('DELETE', `${DATA}/watchlist/${list.id}`, other)).status).toBe(404);
  await call('PATCH', `${DATA}/watchlist/${list.id}`, owner, { is_public: true });
  expect((await call('GET', `${DATA}/watchlist/${list.id}`, other)).status).toBe(200);
  expect((await call('DELETE', `${DATA}/watchlist/${list.id}`, other)).status).toBe(403);
});

test('a portfolio sums up its transactions and refuses sales of what was not held', async () => {
  const token = (await signIn('9120000002')).data.access_token;
  const { data: portfolio } = await call<{ id: string }>('POST', `${DATA}/portfolio`, token, { name: 'Mine' });
  const path = `${DATA}/portfolio/${portfolio.id}`;
  const trade = (type: string, amount: number, day: string) =>
    call<Row>('POST', `${path}/assets/1/transactions`, token, {
      type,
      amount,
      unit_price_usd: 100,
      usd_irt_rate: 1000,
      time: `2026-0${day}T00:00:00Z`,
    });
  const bought = await trade('buy', 2, '3-01');
  expect((await trade('sell', 1, '2-01')).status).toBe(400);
  expect((await trade('sell', 1, '4-01')).status).toBe(200);
  expect((await call('DELETE', `${path}/transactions/${bought.data.id}`, token)).status).toBe(400);
  const { data: asset } = await call<Record<string, number>>('GET', `${path}/assets/1`, token);
  expect(asset).toMatchObject({ amount: 1, total_spent_usd: 200 });
  expect(asset.pnl_usd).toBeCloseTo(asset.value_usd! - 100, 1);
});

test('the loyalty programme takes one check-in a day, which begins at 20:30 UTC', async () => {
  const checkIn = async (...time: [day: number, hour: number, minute: number]) => {
    jest.mocked(Date.now).mockReturnValue(Date.UTC(2027, 0, ...time));
    const { data: tokens } = await signIn('9120000002');
    const { data, status } = await call<{ user?: Row }>('POST', `${DATA}/loyalty/add-check-in`, tokens.access_token);
    return status === 200 ? data.user?.current_streak : status;
  };
  expect(await checkIn(2, 20, 29)).toBe(1);
  expect(await checkIn(2, 20, 30)).toBe(2);
  expect(await checkIn(3, 20, 29)).toBe(400);
  expect(await checkIn(4, 20, 30)).toBe(1);
});
