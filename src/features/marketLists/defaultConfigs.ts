/** The lists as the app knows them by itself, written as the servers describe theirs. */

const entry = (id: string, name: string, faName: string, rest: object = {}) => ({ id, name, fa_name: faName, ...rest });

const field = (key: string, name: string, faName: string, rest: object) => ({ key, name, fa_name: faName, ...rest });

const gainers = { value: 'price_change_{period}_desc' };
const losers = { value: 'price_change_{period}_asc' };

export const DEFAULT_CRYPTO_MARKET_LIST_CONFIG = {
  version: 1,
  fields: [
    field('tag', 'Category', 'دسته‌بندی', {
      type: 'select',
      param: 'tag',
      send: 'always',
      options_source: 'market_keys_query.tag',
      options_exclude: ['top-50'],
      option_params: { 'top-100': { top100: true }, 'top-200': { top200: true } },
    }),
    field('period', 'Price change period', 'بازه زمانی تغییرات قیمت', {
      type: 'select',
      param: 'priceChangePeriod',
      send: 'on_demand',
      options_source: 'market_keys_query.price_change',
    }),
    field('Rank', 'Rank', 'رتبه', {
      type: 'range',
      unit: 'number',
      integer: true,
      min: 1,
      presets: [
        { name: 'Top 100', fa_name: '۱۰۰ ارز برتر', value: { min: 1, max: 100 } },
        { name: 'Top 200', fa_name: '۲۰۰ ارز برتر', value: { min: 1, max: 200 } },
      ],
    }),
    field('MarketCap', 'Market cap', 'ارزش بازار', { type: 'range', unit: 'usd', min: 0 }),
    field('Volume', 'Daily volume', 'حجم معاملات روزانه', { type: 'range', unit: 'usd', min: 0 }),
    field('Dominance', 'Dominance', 'سهم از بازار', { type: 'range', unit: 'percent', min: 0, max: 100 }),
    field('PriceChange', 'Price change', 'تغییر قیمت', { type: 'range', unit: 'percent', with_params: ['period'] }),
  ],
  quick_filters: [
    entry('all', 'All', 'همه', { default: true }),
    entry('top100', 'Top 100', '۱۰۰ ارز برتر', { set: { tag: 'top-100' } }),
    entry('gainers', 'Top gainers', 'بیشترین رشد', { set: { sort: gainers.value } }),
    entry('losers', 'Top losers', 'بیشترین ضرر', { set: { sort: losers.value } }),
    entry('memes', 'Memecoins', 'میم‌کوین‌ها', { set: { tag: 'memes' } }),
    entry('tokenized-stock', 'Tokenized stocks', 'توکن سهام', { set: { tag: 'tokenized-stock' } }),
  ],
  sort_options: [
    entry('rank', 'Market rank', 'رتبه بازار', { value: 'rank_asc', default: true }),
    entry('gainers', 'Top gainers', 'بیشترین رشد', gainers),
    entry('losers', 'Top losers', 'بیشترین ضرر', losers),
    entry('market_cap', 'Market cap', 'ارزش بازار', { value: 'market_cap_desc' }),
    entry('volume', 'Trading volume', 'حجم معاملات', { value: 'volume_desc' }),
    entry('price_desc', 'Highest price', 'بیشترین قیمت', { value: 'price_desc' }),
    entry('price_asc', 'Lowest price', 'کمترین قیمت', { value: 'price_asc' }),
  ],
  header_columns: [
    entry('rank', '#', '#', { asc: 'rank_asc', desc: 'rank_desc', first: 'asc' }),
    entry('name', 'Asset', 'نام دارایی', { asc: 'name_asc', desc: 'name_desc', first: 'asc' }),
    entry('price', 'Price', 'قیمت', { asc: 'price_asc', desc: 'price_desc', first: 'desc' }),
    entry('change', '{period} %', '{period} %', { asc: losers.value, desc: gainers.value, first: 'desc' }),
  ],
  toolbar: [{ type: 'sort' }, { type: 'field', field: 'period' }, { type: 'advanced' }],
  advanced_sheet: {
    title: 'Crypto filters',
    fa_title: 'فیلتر ارزهای دیجیتال',
    fa_intro: 'شرایط را ترکیب کنید؛ نتیجه در کل بازار جستجو می‌شود.',
    fields: ['tag', 'Rank', 'MarketCap', 'Volume', 'Dominance', 'period', 'PriceChange'],
  },
  row_change_period_field: 'period',
  request: { default: { endpoint: '/market/advanced', pagination: { type: 'page', param: 'page' } } },
};

/** Gold and currencies are few: the app loads them all and sorts them itself. */
const createShortList = (endpoint: string, baseQuery: object) => ({
  version: 1,
  fields: [
    field('period', 'Price change period', 'بازه زمانی تغییرات قیمتی', {
      type: 'select',
      send: 'never',
      options: [
        { value: '24h', name: '24 hours', fa_name: '۲۴ ساعت', default: true },
        { value: '1h', name: '1 hour', fa_name: '۱ ساعت' },
        { value: '7d', name: '7 days', fa_name: '۷ روز' },
        { value: '30d', name: '30 days', fa_name: '۳۰ روز' },
        { value: '1y', name: '1 year', fa_name: '۱ سال' },
      ],
    }),
  ],
  sort_options: [
    entry('price_desc', 'Highest price', 'بیشترین قیمت', { value: 'price_desc', default: true }),
    entry('price_asc', 'Lowest price', 'کمترین قیمت', { value: 'price_asc' }),
    entry('gainers', 'Top gainers', 'بیشترین رشد', gainers),
    entry('losers', 'Top losers', 'بیشترین ضرر', losers),
  ],
  header_columns: [
    entry('rank', '#', '#'),
    entry('name', 'Asset', 'نام دارایی'),
    entry('price', 'Price', 'قیمت'),
    entry('change', '{period} %', '{period} %'),
  ],
  toolbar: [{ type: 'sort' }, { type: 'field', field: 'period' }],
  row_change_period_field: 'period',
  request: {
    default: {
      endpoint,
      pagination: { type: 'page', param: 'page' },
      base_query: baseQuery,
      sort_mode: 'client',
      client_sort_keys: {
        rank: 'rank',
        price: 'toman',
        'price_change_{period}': 'price_change_percent_irt_{period}',
      },
      max_pages: 10,
    },
  },
});

export const DEFAULT_GOLD_MARKET_LIST_CONFIG = createShortList('/commodity', { tag: 'golds' });

export const DEFAULT_FIAT_MARKET_LIST_CONFIG = createShortList('/fiats', {});
