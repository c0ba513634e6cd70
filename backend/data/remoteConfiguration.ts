/**
 * Assembles the settings object for the app's lists: sort orders, tags, price periods, filter
 * screens and labels in English and Persian. Small helpers build the entries, constants are
 * composed from them, and remoteConfiguration gathers the result once at load. Many parts refer to
 * one another by plain strings, such as a field key, a tag value or a dotted path, which the
 * compiler does not check, so a renamed value has to be changed wherever it is quoted.
 */
type Option = { value: string; name: string; fa_name: string; default?: boolean };

/**
 * An option that is not the default lacks the default key instead of carrying false, because
 * spreading false adds no properties.
 */
const option = (value: string, name: string, faName: string, isDefault = false): Option => ({
  value,
  name,
  fa_name: faName,
  ...(isDefault && { default: true }),
});

/**
 * These values also become parts of sort keys: SORTS turns 24h into price_change_24h_desc and
 * price_change_24h_asc, so one more period here adds two sorts. Each value is a key of PERIODS in
 * prices.ts too, so changeOver can work with it.
 */
const PERIODS = [
  option('1h', '1 hour', '۱ ساعت'),
  option('24h', '24 hours', '۲۴ ساعت', true),
  option('7d', '7 days', '۷ روز'),
  option('30d', '30 days', '۳۰ روز'),
  option('3m', '3 months', '۳ ماه'),
];

// Plain values first: the app takes the first one that contains its words.
const SORTS = [
  option('rank_asc', 'Market rank', 'رتبه بازار', true),
  option('rank_desc', 'Market rank, last first', 'رتبه بازار، از آخر'),
  option('name_asc', 'Name, A to Z', 'نام، صعودی'),
  option('name_desc', 'Name, Z to A', 'نام، نزولی'),
  option('price_asc', 'Lowest price', 'کمترین قیمت'),
  option('price_desc', 'Highest price', 'بیشترین قیمت'),
  option('market_cap_asc', 'Smallest market cap', 'کمترین ارزش بازار'),
  option('market_cap_desc', 'Largest market cap', 'بیشترین ارزش بازار'),
  option('volume_asc', 'Smallest volume', 'کمترین حجم معاملات'),
  option('volume_desc', 'Largest volume', 'بیشترین حجم معاملات'),
  option('created_at_desc', 'Newest', 'جدیدترین'),
  ...PERIODS.flatMap(({ value, name, fa_name: faName }) => [
    option(`price_change_${value}_desc`, `Top gainers, ${name}`, `بیشترین رشد ${faName}`),
    option(`price_change_${value}_asc`, `Top losers, ${name}`, `بیشترین ضرر ${faName}`),
  ]),
];

/**
 * CRYPTO_SCREEN quotes several of these values: options_exclude names top-50, option_params has
 * extra parameters for top-100 and top-200, and quick filters set top-100, memes, defi and
 * tokenized-stock. A value renamed here must be renamed there.
 */
const TAGS = [
  option('', 'All', 'همه', true),
  option('top-50', 'Top 50', '۵۰ ارز برتر'),
  option('top-100', 'Top 100', '۱۰۰ ارز برتر'),
  option('top-200', 'Top 200', '۲۰۰ ارز برتر'),
  option('memes', 'Memecoins', 'میم‌کوین‌ها'),
  option('defi', 'DeFi', 'دیفای'),
  option('ai', 'Artificial intelligence', 'هوش مصنوعی'),
  option('gaming', 'Gaming', 'بازی'),
  option('layer-1', 'Layer 1', 'لایه یک'),
  option('layer-2', 'Layer 2', 'لایه دو'),
  option('stablecoin', 'Stablecoins', 'استیبل‌کوین‌ها'),
  option('tokenized-stock', 'Tokenized stocks', 'توکن سهام'),
];

/**
 * Properties in rest are spread last, so they add to the common ones and would win over an equal
 * name.
 */
const range = (key: string, name: string, faName: string, rest: object) => ({
  key,
  type: 'range',
  name,
  fa_name: faName,
  ...rest,
});
/**
 * Since rest is typed as a bare object, a misspelt property in it passes the type check.
 */
const entry = (id: string, name: string, faName: string, rest: object) => ({ id, name, fa_name: faName, ...rest });

/**
 * The placeholder {period} takes a value of the period field: with 7d, price_change_{period}_desc
 * becomes price_change_7d_desc, a key that SORTS contains. The toolbar, with_params and
 * row_change_period_field name that same field. advanced_sheet.fields repeats the keys of all
 * seven fields in an order of its own, so the two lists have to be kept in step. options_source is
 * a dotted path into remoteConfiguration.
 */
const CRYPTO_SCREEN = {
  version: 1,
  request: { default: { endpoint: '/market/advanced', pagination: { type: 'page', param: 'page' } } },
  fields: [
    {
      key: 'tag',
      type: 'select',
      name: 'Category',
      fa_name: 'دسته‌بندی',
      param: 'tag',
      send: 'always',
      options_source: 'market_keys_query.tag',
      options_exclude: ['top-50'],
      option_params: { 'top-100': { top100: true }, 'top-200': { top200: true } },
    },
    {
      key: 'period',
      type: 'select',
      name: 'Price change period',
      fa_name: 'بازه زمانی تغییرات قیمت',
      param: 'priceChangePeriod',
      send: 'on_demand',
      options_source: 'market_keys_query.price_change',
    },
    range('Rank', 'Rank', 'رتبه', {
      unit: 'number',
      integer: true,
      min: 1,
      presets: [
        { name: 'Top 100', fa_name: '۱۰۰ ارز برتر', value: { min: 1, max: 100 } },
        { name: 'Top 200', fa_name: '۲۰۰ ارز برتر', value: { min: 1, max: 200 } },
      ],
    }),
    range('MarketCap', 'Market cap', 'ارزش بازار', { unit: 'usd', min: 0 }),
    range('Volume', 'Daily volume', 'حجم معاملات روزانه', { unit: 'usd', min: 0 }),
    range('Dominance', 'Dominance', 'سهم از بازار', { unit: 'percent', min: 0, max: 100 }),
    range('PriceChange', 'Price change', 'تغییر قیمت', { unit: 'percent', with_params: ['period'] }),
  ],
  sort_options: [
    entry('rank', 'Market rank', 'رتبه بازار', { value: 'rank_asc', default: true }),
    entry('gainers', 'Top gainers', 'بیشترین رشد', { value: 'price_change_{period}_desc' }),
    entry('losers', 'Top losers', 'بیشترین ضرر', { value: 'price_change_{period}_asc' }),
    entry('market_cap', 'Market cap', 'ارزش بازار', { value: 'market_cap_desc' }),
    entry('volume', 'Trading volume', 'حجم معاملات', { value: 'volume_desc' }),
    entry('price_desc', 'Highest price', 'بیشترین قیمت', { value: 'price_desc' }),
    entry('price_asc', 'Lowest price', 'کمترین قیمت', { value: 'price_asc' }),
    entry('newest', 'Newest', 'جدیدترین', { value: 'created_at_desc' }),
  ],
  quick_filters: [
    entry('all', 'All', 'همه', { default: true, set: {} }),
    entry('top100', 'Top 100', '۱۰۰ ارز برتر', { set: { tag: 'top-100' } }),
    entry('gainers', 'Top gainers', 'بیشترین رشد', { set: { sort: 'price_change_{period}_desc' } }),
    entry('losers', 'Top losers', 'بیشترین ضرر', { set: { sort: 'price_change_{period}_asc' } }),
    entry('memes', 'Memecoins', 'میم‌کوین‌ها', { set: { tag: 'memes' } }),
    entry('defi', 'DeFi', 'دیفای', { set: { tag: 'defi' } }),
    entry('tokenized-stock', 'Tokenized stocks', 'توکن سهام', { set: { tag: 'tokenized-stock' } }),
  ],
  header_columns: [
    entry('rank', '#', '#', { asc: 'rank_asc', desc: 'rank_desc', first: 'asc' }),
    entry('name', 'Asset', 'نام دارایی', { asc: 'name_asc', desc: 'name_desc', first: 'asc' }),
    entry('price', 'Price', 'قیمت', { asc: 'price_asc', desc: 'price_desc', first: 'desc' }),
    entry('change', '{period} %', '{period} %', {
      asc: 'price_change_{period}_asc',
      desc: 'price_change_{period}_desc',
      first: 'desc',
    }),
  ],
  toolbar: [{ type: 'sort' }, { type: 'field', field: 'period' }, { type: 'advanced' }],
  advanced_sheet: {
    title: 'Crypto filters',
    fa_title: 'فیلتر ارزهای دیجیتال',
    fa_intro: 'شرایط را ترکیب کنید؛ نتیجه در کل بازار جستجو می‌شود.',
    fields: ['tag', 'Rank', 'MarketCap', 'Volume', 'Dominance', 'period', 'PriceChange'],
  },
  row_change_period_field: 'period',
};

/**
 * The recommended filter carries a fixed list of exchange ids, while the others carry query
 * parameters. exchangeList in exchanges.ts reads country and service_to_ir: IR keeps Iranian
 * exchanges and another value such as global keeps the rest, so no-kyc asks for foreign exchanges
 * that serve Iran.
 */
const EXCHANGE_SCREEN = {
  version: 1,
  request: {
    endpoint: '/exchanges',
    pagination: { type: 'page', param: 'page' },
    base_query: { deprecated: false },
    max_pages: 20,
  },
  quick_filters: [
    entry('recommended', 'Recommended', 'پیشنهادی', {
      default: true,
      include_ids: [79, 20, 5, 186, 19, 13, 1, 83, 28, 3, 17, 51, 183, 82, 80, 121, 150],
    }),
    entry('IR', 'Iranian', 'ایرانی', { query: { country: 'IR' } }),
    entry('global', 'International', 'بین‌المللی', { query: { country: 'global' } }),
    entry('no-kyc', 'Open to Iranians', 'بدون احراز هویت', { query: { country: 'global', service_to_ir: true } }),
    entry('all', 'All', 'همه', { query: { deprecated: false } }),
  ],
};

/**
 * A constant of its own, so that importing code and the configuration below share one value.
 */
export const SEARCH_KEY = 'local-search-key';

/**
 * Category numbers 4, 8, 9 and 10 equal DISCUSSION, QUESTION, ANALYSIS and TUTORIAL in topics.ts.
 * The fear and greed ranges include both ends and do not overlap, so a whole number from 0 to 100
 * falls into exactly one: 40 is Fear and 41 is Neutral.
 */
export const remoteConfiguration = {
  search_public_api_key: SEARCH_KEY,
  search_collections: ['asset', 'news', 'article', 'idea', 'exchange', 'gold-platforms'],
  topics_category_mappings: { 'بحث و گفت‌وگو': 4, صرافی: 5, 'پرسش و پاسخ': 8, تحلیل: 9, آموزش: 10 },
  market_keys_query: { sort: SORTS, tag: TAGS, price_change: PERIODS },
  whatchlist_keys_query: {
    sort: [
      option('like_count_desc', 'Most liked', 'محبوب‌ترین', true),
      option('created_date_desc', 'Newest', 'جدیدترین'),
      option('items_count_desc', 'Most coins', 'بیشترین تعداد ارز'),
    ],
  },
  fear_greed_translations: [
    { name: 'Extreme Fear', fa_name: 'ترس شدید', color: '#ea3943', range: [0, 20] },
    { name: 'Fear', fa_name: 'ترس', color: '#ea8c00', range: [21, 40] },
    { name: 'Neutral', fa_name: 'خنثی', color: '#f3d42f', range: [41, 60] },
    { name: 'Greed', fa_name: 'طمع', color: '#93d900', range: [61, 80] },
    { name: 'Extreme Greed', fa_name: 'طمع شدید', color: '#16c784', range: [81, 100] },
  ],
  reaction_emojies: ['heart', 'joy', 'sob', '-1'].map((emoji) => ({ emoji, icon: '' })),
  breaking_news_sort: [
    { value: 'newest', name: 'Newest', fa_name: 'جدیدترین' },
    { value: 'most_liked', name: 'Most liked', fa_name: 'محبوب‌ترین' },
    { value: 'most_commented', name: 'Most discussed', fa_name: 'پربحث‌ترین' },
  ],
  market_list_screens: { crypto: CRYPTO_SCREEN },
  exchange_list_screen: EXCHANGE_SCREEN,
};
