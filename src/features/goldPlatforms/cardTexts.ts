/*
 * Turns gold platform records into the short texts that the cards and the detail page show. The
 * functions are free of hooks: language or translation table comes in as an argument, so they can
 * be tested without rendering. Missing data leads to an empty text, an empty list, undefined or a
 * dash, and it is up to the caller to show or replace it.
 */
import type { TranslationTable } from '@/core/language/en';
import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { readList, readNumber } from '@/data/requests/readers';
import { formatFees } from '@/features/exchange';

import type { GoldFees, GoldPlatformRecord, Names } from './models';

type GoldPlatformBadge = 'delivery' | 'no-kyc';

export const getGoldPlatformBadges = ({ capabilities, requires_kyc }: GoldPlatformRecord) => {
  const badges: GoldPlatformBadge[] = [];
  if (capabilities.includes('physical_delivery')) badges.push('delivery');
  // Compared with `false` itself, because an unknown value must not be shown as a promise that no
  // identity check is needed.
  if (requires_kyc === false) badges.push('no-kyc');
  return badges;
};

const listFees = ({ buy_fee_percent, sell_fee_percent }: GoldFees) =>
  readList([buy_fee_percent, sell_fee_percent], readNumber).filter((fee) => fee >= 0);

/** The lowest and the highest fee: the platform's own, else those of its assets. */
export const getGoldPlatformFee = (platform: GoldPlatformRecord, language: Language) => {
  const own = listFees(platform);
  // A single fee of the platform's own is enough to leave the assets out. Without one, assets with
  // fees of 1 and 0.25 and of 0.5 give the range 0.25 to 1.
  const fees = own.length ? own : platform.assets.flatMap(listFees);
  return formatFees(fees.length ? [Math.min(...fees), Math.max(...fees)] : [], language);
};

/** Of a platform or of an asset on its page. */
export const getGoldPlatformName = ({ name, fa_name, display_name }: Names, language: Language) =>
  getLocalizedLabel({ name, fa_name: fa_name || display_name }, language);

/**
 * Prefers `display_name` to `fa_name`, the reverse of the order in `getGoldPlatformName`.
 */
export const getGoldPlatformAssets = ({ assets }: GoldPlatformRecord, language: Language) =>
  listWords(
    assets.map(({ name, fa_name, display_name }) =>
      getLocalizedLabel({ name, fa_name: display_name || fa_name }, language),
    ),
    language,
  );

/** Who keeps the gold; undefined for a kind that the app does not know. */
export const nameCustody = ({ custody_model: model }: GoldPlatformRecord, texts: TranslationTable) => {
  if (model === 'bank_vault') return texts.home_gold_platform_bank_vault;
  return model === 'private_vault' ? texts.home_gold_platform_private_vault : undefined;
};

export const nameBadges = (platform: GoldPlatformRecord, texts: TranslationTable) => {
  const names = { delivery: texts.home_gold_platform_delivery, 'no-kyc': texts.home_exchange_no_kyc };
  return getGoldPlatformBadges(platform).map((badge) => names[badge]);
};
