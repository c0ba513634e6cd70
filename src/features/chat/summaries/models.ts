/*
 * Defines the coin and exchange summaries and builds them from answers of unknown shape. Each
 * normalizer unwraps the answer, looks up every field under a list of possible names, and passes
 * what it finds to a small reader. Texts that are missing come out as '', lists as [] and numbers
 * as undefined, so components can use the result without checking its shape.
 */
import type { Numeric } from '@/data/coins/numeric';
import { readList, readNumber, readRecord, readText } from '@/data/requests/readers';

import { findPresent, findSet, unwrapSummary } from './aliases';

// The service words its summaries in many ways. What cannot be read is empty; a summary never fails.

export type Sentiment = 'bullish' | 'bearish' | 'neutral';

/** A price that users have named and, when somebody has counted, how often. */
export type SummaryTarget = { price: Numeric; mentions?: number };

type Basics = {
  /** Any kind of time. */
  updatedAt: Numeric;
  /** The same in words, when the service says it itself. */
  updatedAtLabel: string;
  /**
   * Falls back to the long text, so it is empty only when both are.
   */
  shortSummary: string;
  summary: string;
};

export type CoinSummary = Basics & {
  sentiment: Sentiment;
  /** 0 to 100; absent when nobody has told. */
  sentimentPercentage?: number;
  outlook: string;
  bullishReasons: string[];
  bearishReasons: string[];
  /**
   * Prices named as goals when the mood is bullish; bearishSupports holds those named for the way
   * down.
   */
  bullishTargets: SummaryTarget[];
  bearishSupports: SummaryTarget[];
};

export type ExchangeSummary = Basics & { strengths: string[]; complaints: string[]; disclaimer: string };

type Sent = Record<string, unknown>;

/**
 * Finite numbers stay numbers; the rest goes through readText, and '' then means that there is
 * nothing.
 */
const readFigureOrText = (value: unknown): Numeric =>
  typeof value === 'number' && Number.isFinite(value) ? value : readText(value);

/**
 * The names for the long text differ by kind of summary and are given in order of preference.
 */
const readBasics = (sent: Sent, ...summaryNames: string[]): Basics => {
  const value = findSet(sent, ...summaryNames);
  // The text may stand directly under its name or one level down in a record: { content: 'All' }
  // gives "All".
  const summary = readText(value) || readText(findSet(readRecord(value), 'text', 'content'));
  return {
    updatedAt: readFigureOrText(findSet(sent, 'updated_at', 'generated_at')),
    updatedAtLabel: readText(findSet(sent, 'updated_at_label', 'updated_label', 'last_update')),
    shortSummary: readText(findSet(sent, 'short_summary', 'summary_excerpt', 'excerpt')) || summary,
    summary,
  };
};

/**
 * An entry is a text or a record holding one. One without text becomes undefined, which readList
 * leaves out.
 */
const readReasons = (value: unknown) =>
  readList(
    value,
    (reason) => readText(reason) || readText(findSet(readRecord(reason), 'text', 'title', 'reason')) || undefined,
  );

const readTarget = (value: unknown): SummaryTarget | undefined => {
  const sent = readRecord(value);
  // A bare 65000 has no price field, so the value itself is the price. The ?? matters: with || a
  // price of 0 would be passed over.
  const price = readFigureOrText(findPresent(sent, 'price', 'target', 'value', 'level') ?? value);
  if (price === '') return undefined;
  return { price, mentions: readNumber(findPresent(sent, 'mentions', 'mention_count', 'count')) };
};

/**
 * Neither pattern is anchored, so a word is recognised inside a longer label. Letters are
 * lowercase because readSentiment lowers the label first.
 */
const bullish = /bullish|up|positive|صعودی/;
const bearish = /bearish|down|negative|نزولی/;

const readSentiment = (label: unknown): Sentiment => {
  const text = readText(label).toLowerCase();
  // Bullish is tested first, so a label that names both directions counts as bullish. A label that
  // matches neither, or no label, is neutral.
  if (bullish.test(text)) return 'bullish';
  return bearish.test(text) ? 'bearish' : 'neutral';
};

/** Up to 1 it is a share. */
const readPercentage = (value: unknown) => {
  const figure = readNumber(value);
  if (figure === undefined) return undefined;
  // 0.72 becomes 72 and 35 stays 35. Exactly 1 is taken as the whole, so it reads 100 and not one
  // percent. The limits are applied last, after the scaling.
  return Math.min(Math.max(figure > 0 && figure <= 1 ? figure * 100 : figure, 0), 100);
};

export const normalizeCoinSummary = (value: unknown): CoinSummary => {
  const sent = unwrapSummary(value);
  // The ?? '' keeps null out of the typeof check below, where null would count as an object. A
  // plain label is then read directly, while a record is searched for its label and, failing a
  // percentage at the top, for its score.
  const mood = findSet(sent, 'sentiment', 'market_sentiment', 'trend') ?? '';
  const moodRecord = readRecord(mood);
  // Reasons and targets may also come grouped in one record. The groups are consulted only when no
  // name at the top level gave a list.
  const reasons = readRecord(findSet(sent, 'reasons', 'reasoning'));
  const targets = readRecord(findSet(sent, 'targets', 'price_targets'));
  return {
    ...readBasics(sent, 'summary', 'analysis_summary'),
    sentiment: readSentiment(typeof mood === 'object' ? findSet(moodRecord, 'label', 'type', 'status', 'value') : mood),
    sentimentPercentage: readPercentage(
      findPresent(sent, 'sentiment_percentage', 'confidence_percentage', 'confidence') ??
        findPresent(moodRecord, 'percentage', 'score'),
    ),
    outlook: readText(findSet(sent, 'outlook', 'short_term_outlook', 'community_consensus', 'conclusion')),
    bullishReasons: readReasons(
      findSet(sent, 'bullish_arguments', 'bullish_reasons', 'positive_reasons') ??
        findSet(reasons, 'bullish', 'positive'),
    ),
    bearishReasons: readReasons(
      findSet(sent, 'bearish_arguments', 'bearish_reasons', 'negative_reasons') ??
        findSet(reasons, 'bearish', 'negative'),
    ),
    bullishTargets: readList(
      findSet(sent, 'bullish_targets', 'upside_targets') ?? findSet(targets, 'bullish', 'upside', 'resistance'),
      readTarget,
    ),
    bearishSupports: readList(
      findSet(sent, 'bearish_supports', 'downside_targets', 'support_levels') ??
        findSet(targets, 'bearish', 'downside', 'support'),
      readTarget,
    ),
  };
};

/**
 * The order is the precedence when an answer carries several of these names.
 */
const strengthNames = ['frequent_strengths', 'strengths', 'positive_points', 'positive_aspects', 'advantages', 'pros'];
const complaintNames = ['frequent_complaints', 'complaints', 'negative_points', 'negative_aspects', 'issues', 'cons'];

export const normalizeExchangeSummary = (value: unknown): ExchangeSummary => {
  const sent = unwrapSummary(value);
  return {
    ...readBasics(sent, 'summary', 'analysis_summary', 'overview'),
    strengths: readReasons(findSet(sent, ...strengthNames)),
    complaints: readReasons(findSet(sent, ...complaintNames)),
    disclaimer: readText(findSet(sent, 'disclaimer', 'notice', 'warning')),
  };
};
