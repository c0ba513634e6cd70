/** What a coin's chart can show; `type` is what the chart request sends, the price chart sends none. */
export const TCoinDetailChartArray = [
  { type: '', title: 'نمودار قیمت', title_en: 'Price' },
  { type: 'dominance', title: 'سهم از بازار', title_en: 'Dominance' },
  { type: 'market_cap', title: 'ارزش بازار', title_en: 'Market cap' },
  { type: 'volume', title: 'حجم معامله', title_en: 'Trading volume' },
  { type: 'circulating_supply', title: 'سکه در گردش', title_en: 'Circulating supply' },
  { type: 'volume_market_cap_ratio', title: 'حجم معامله به ارزش بازار', title_en: 'Volume to market cap' },
] as const;
