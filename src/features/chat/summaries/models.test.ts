/*
 * Pins down how loosely worded answers become summaries, and what the screen then makes of them.
 * The first tables feed raw shapes to the normalizers; the later tests run tabs and prices on top.
 * The odd inputs matter most, since they fix which name wins and what is dropped.
 */
import { findMisread } from '@/data/testing/spoilt';

import { getTargetPrice, listCoinTabs } from './content';
import { normalizeCoinSummary, normalizeExchangeSummary } from './models';

// "up/down" is bullish because that pattern is tried first, and "slowdown" is bearish because the
// patterns match inside a word. A sentiment_percentage of 0 is a real answer and beats the
// confidence of 80. Shares are scaled (0.72 gives 72, 1 gives 100), then 150 and −3 are cut to 100
// and 0.
test.each([
  ['at the top', { sentiment: 'Bullish', confidence: 0.72 }, 'bullish', 72],
  ['wrapped twice', { data: { sentiment: 'Bullish', confidence: 0.72 } }, 'bullish', 72],
  ['in a record', { sentiment: { label: 'نزولی', percentage: 35 } }, 'bearish', 35],
  ['as a type and a score', { trend: { type: 'Neutral', score: 0.4 } }, 'neutral', 40],
  ['in both directions', { market_sentiment: 'up/down', confidence: '0.5' }, 'bullish', 50],
  ['in another word', { sentiment: 'slowdown', sentiment_percentage: 0, confidence: 80 }, 'bearish', 0],
  ['above all', { sentiment: 'sideways', confidence: 150 }, 'neutral', 100],
  ['below all', { sentiment: 5, confidence: -3 }, 'neutral', 0],
  ['as a whole', { confidence: 1 }, 'neutral', 100],
  ['in words alone', { sentiment: 'bullish' }, 'bullish', undefined],
])('a sentiment %s', (_form, sent, sentiment, sentimentPercentage) => {
  expect(normalizeCoinSummary(sent)).toMatchObject({ sentiment, sentimentPercentage });
});

/**
 * The empty title and the number 5 are dropped, but the blank text stays a reason; it is isWritten
 * in content.ts that discounts it.
 */
const reasons = ['a', { text: 'b' }, { title: '' }, 5, '  '];
const targets = [65_000, '70,000', { target: '72000', mention_count: '3' }, { price: '' }, { level: 0 }, null];
/**
 * Four of the six targets survive. Numbers stay numbers and texts keep their separators, a level
 * of 0 is a price, and only the empty price and null disappear.
 */
const readTargets = [
  { price: 65_000, mentions: undefined },
  { price: '70,000', mentions: undefined },
  { price: '72000', mentions: 3 },
  { price: 0, mentions: undefined },
];

// An empty list counts as an answer: bullish_arguments is [] and the filled bullish_reasons behind
// it is not consulted.
test.each([
  ['reasons in any form', { reasoning: { positive: reasons } }, { bullishReasons: ['a', 'b', '  '] }],
  ['an empty list before a full one', { bullish_arguments: [], bullish_reasons: reasons }, { bullishReasons: [] }],
  ['targets in any form', { price_targets: { support: targets } }, { bearishSupports: readTargets }],
  ['only a short text', { excerpt: 'In short' }, { shortSummary: 'In short', summary: '' }],
  ['a text in a record', { analysis_summary: { content: 'All' } }, { shortSummary: 'All', summary: 'All' }],
  ['nothing', null, { shortSummary: '', updatedAt: '', outlook: '', bullishTargets: [] }],
])('a summary with %s', (_what, sent, summary) => {
  expect(normalizeCoinSummary(sent)).toMatchObject(summary);
});

// The whole result is compared, so this also shows that absent texts become '' and that the long
// text doubles as the short one.
test('an exchange is praised and blamed under many names', () => {
  expect(normalizeExchangeSummary({ data: { overview: 'All', pros: ['Fast'], issues: [{ reason: 'Dear' }] } })).toEqual(
    {
      updatedAt: '',
      updatedAtLabel: '',
      shortSummary: 'All',
      summary: 'All',
      strengths: ['Fast'],
      complaints: ['Dear'],
      disclaimer: '',
    },
  );
});

// Each normalizer goes to findMisread with a sample that fills several of its fields; an empty
// list back is the pass.
test('no summary takes over anything of a wrong kind', () => {
  const sent = { summary: 'All', updated_at_label: 'Today', outlook: 'Up', bullish_reasons: ['a'] };
  expect(findMisread(normalizeCoinSummary, sent)).toEqual([]);
  expect(findMisread(normalizeExchangeSummary, { summary: 'All', pros: ['a'], notice: 'Mind' })).toEqual([]);
});

// An outlook alone is enough for the summary tab, and the bare number 1 is enough for a target.
test('only tabs with something to read', () => {
  expect(listCoinTabs(normalizeCoinSummary({ bearish_reasons: ['a'] }))).toEqual(['reasons']);
  expect(listCoinTabs(normalizeCoinSummary({ outlook: 'Up', support_levels: [1] }))).toEqual(['summary', 'targets']);
});

// Eight decimals are the limit, so 0.000012345678 is rounded to 0.00001235.
test.each([
  ['$65,000.50', '65,000.5'],
  [0.000012345678, '0.00001235'],
  ['$70k', '70k'],
  [0, '0'],
])('the price %s reads %s', (price, text) => expect(getTargetPrice(price)).toBe(text));
