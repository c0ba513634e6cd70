import { getLocalizedLabel } from '@/core/language/labels';
import type { Language } from '@/core/language/language';
import { readList, readNumber } from '@/data/requests/readers';
import { formatFees } from '@/features/exchange';

import type { GoldFees, GoldPlatformRecord } from './models';

type GoldPlatformBadge = 'delivery' | 'no-kyc';

export const getGoldPlatformBadges = ({ capabilities, requires_kyc }: GoldPlatformRecord) => {
  const badges: GoldPlatformBadge[] = [];
  if (capabilities.includes('physical_delivery')) badges.push('delivery');
  if (requires_kyc === false) badges.push('no-kyc');
  return badges;
};

const listFees = ({ buy_fee_percent, sell_fee_percent }: GoldFees) =>
  readList([buy_fee_percent, sell_fee_percent], readNumber).filter((fee) => fee >= 0);

/** The lowest and the highest fee: the platform's own, else those of its assets. */
export const getGoldPlatformFee = (platform: GoldPlatformRecord, language: Language) => {
  const own = listFees(platform);
  const fees = own.length ? own : platform.assets.flatMap(listFees);
  return formatFees(fees.length ? [Math.min(...fees), Math.max(...fees)] : [], language);
};

export const getGoldPlatformName = ({ name, fa_name, display_name }: GoldPlatformRecord, language: Language) =>
  getLocalizedLabel({ name, fa_name: fa_name || display_name }, language);

export const getGoldPlatformAssets = ({ assets }: GoldPlatformRecord, language: Language) =>
  assets
    .map(({ name, fa_name, display_name }) => getLocalizedLabel({ name, fa_name: display_name || fa_name }, language))
    .filter(Boolean)
    .join(language === 'fa' ? '، ' : ', ');
