/*
 * Turns an exchange's record into the texts of its detail page: team size, links, size and price
 * figures, benefits and market types. The functions are pure and take the language or its texts
 * from the caller. `describeExchange` leans on `readAmount` and `describeAmount` to tell known
 * amounts from unknown ones, and `listExchangeLinks` asks `findExchangeAddress` for one kind after
 * another.
 */
import { agree } from '@/core/language/agree';
import type { TranslationTable } from '@/core/language/en';
import { keepOrder } from '@/core/language/keepOrder';
import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { createFormatters } from '@/core/numbers/formatters';
import { formatLocalFee } from '@/core/numbers/localNumber';
import type { Numeric } from '@/data/coins/numeric';
import { readNumber, readWebAddress } from '@/data/requests/readers';

import { formatCount, listExchangeFees } from '../cardTexts';
import type { ExchangeDetailModel } from '../models';

/** "50-100" → "50 to 100 employees" */
export const formatTeamSize = (size: string | undefined, language: Language, texts: TranslationTable) => {
  // A missing or blank size gives an empty text, not a dash.
  const text = size?.trim();
  if (!text) return '';
  const parts = text.split('-').map((part) => part.trim());
  // "50-100" gives two filled parts and is a range; "-100" has an empty first part and "1-2-3" has
  // three, so both are written as they came.
  const isRange = parts.length === 2 && parts.every(Boolean);
  const people = isRange ? parts.join(` ${texts.to} `) : keepOrder(text);
  return `${writeDigits(people, language)} ${agree(text, texts.exchange_team_members)}`;
};

/**
 * The links appear in this order. `website` is not among them and has to be asked for by itself.
 */
const linkKinds = ['fee', 'telegram', 'twitter', 'linkedin', 'instagram'] as const;

/**
 * The first address of the kind that `readWebAddress` accepts; undefined when the exchange has
 * none.
 */
export const findExchangeAddress = ({ meta }: ExchangeDetailModel, kind: 'website' | (typeof linkKinds)[number]) =>
  meta.socials?.[kind]?.map(readWebAddress).find(Boolean);

export const listExchangeLinks = (exchange: ExchangeDetailModel) =>
  linkKinds.flatMap((kind) => {
    const address = findExchangeAddress(exchange, kind);
    return address ? [{ kind, address }] : [];
  });

/** Undefined when nobody knows it. */
const readAmount = (figure: Numeric) => {
  // `ExchangeDetailModel` fills a missing volume with '0', so zero has to count as unknown, and so
  // do negative amounts.
  const amount = readNumber(figure);
  return amount !== undefined && amount > 0 ? amount : undefined;
};

const { usd, number, toman } = createFormatters({ precision: 'medium' });

const describeAmount = (inUsd: Numeric, inToman: Numeric, language: Language, texts: TranslationTable) => {
  const [dollars, tomans] = [readAmount(inUsd), readAmount(inToman)];
  // The dollar amount decides: without it the toman amount is not shown either.
  if (!dollars) return { value: texts.unknown };
  // Also computed when `tomans` is undefined; the caption below then drops the result.
  const amount = language === 'fa' ? toman.toPlainString(tomans) : `${number.toPlainString(tomans)} ${texts.toman}`;
  return { value: usd.toPlainString(dollars), caption: tomans ? amount : undefined, isToman: true };
};

type Figure = { label: string; value: string; caption?: string; isToman?: boolean };

/** Size and price of an exchange, in four figures. */
export const describeExchange = (
  exchange: ExchangeDetailModel,
  language: Language,
  texts: TranslationTable,
): Figure[] => {
  const { volume, volume_irt, liquidity, liquidity_irt, asset_count, pair_count } = exchange;
  // Duplicates are removed after formatting, so two fees that read the same appear once: 0.2 and
  // 0.1 give "0.2% to 0.1%", while 0.1 and '0.1' give a single "0.1%".
  const fees = [...new Set(listExchangeFees(exchange).map((fee) => formatLocalFee(fee, language)))];
  // With no known pairs, zero included, the caption names the crypto assets instead of a count.
  const pairs = readAmount(pair_count);
  return [
    { label: texts.transaction_volume, ...describeAmount(volume, volume_irt, language, texts) },
    { label: texts.exchange_market_depth_range, ...describeAmount(liquidity, liquidity_irt, language, texts) },
    {
      label: texts.transaction_fee,
      value: fees.join(` ${texts.to} `) || '—',
      caption: fees.length ? texts.exchange_maker_taker : undefined,
    },
    {
      label: texts.number_of_currencies,
      value: formatCount(readAmount(asset_count), language),
      caption: pairs
        ? `${formatCount(pairs, language)} ${agree(pairs, texts.exchange_pairs_suffix)}`
        : texts.exchange_crypto_assets,
    },
  ];
};

/**
 * Persian picks its label from `name` and `fa_name`; other languages take `name` and fall back to
 * `display_name`. Benefits left without a text are dropped.
 */
export const listBenefits = ({ benefits }: ExchangeDetailModel, language: Language) =>
  benefits
    .map(({ name, fa_name, display_name }) =>
      language === 'fa' ? getLocalizedLabel({ name, fa_name }, language) : name || display_name,
    )
    .filter(Boolean);

/** What can be traded there; a kind that the app does not know is shown as it came. */
export const listMarketTypes = ({ type }: ExchangeDetailModel, texts: TranslationTable) => {
  // A Map finds nothing but these keys; in a plain object a kind such as "constructor" would hit
  // an inherited member.
  const names = new Map([
    ['spot', texts.exchange_market_spot],
    ['otc', texts.exchange_market_otc],
    ['margin', texts.exchange_market_margin],
    ['futures', texts.exchange_market_futures],
    ['perpetual', texts.exchange_market_perpetual],
    ['options', texts.exchange_market_options],
  ]);
  return type.map((kind) => names.get(kind) ?? kind);
};
