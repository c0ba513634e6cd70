import type { Language } from '@/core/language/language';
import { readList } from '@/data/requests/readers';
import { formatFees } from '@/features/exchange';

import type { GoldPlatformAsset, GoldPlatformRecord } from './models';

type Platform = Partial<GoldPlatformRecord>;

type GoldPlatformBadge = 'delivery' | 'no-kyc';

export const getGoldPlatformBadges = ({ capabilities, requires_kyc }: Platform) => {
  const badges: GoldPlatformBadge[] = [];
  if (readList(capabilities).includes('physical_delivery')) badges.push('delivery');
  if (requires_kyc === false) badges.push('no-kyc');
  return badges;
};

const readFees = ({ buy_fee_percent, sell_fee_percent }: Platform) =>
  [buy_fee_percent, sell_fee_percent].filter((fee): fee is number => Number.isFinite(fee) && Number(fee) >= 0);

/** The lowest and the highest fee: the platform's own, else those of its assets. */
export const getGoldPlatformFee = (platform: Platform, language: Language) => {
  const own = readFees(platform);
  const fees = own.length ? own : readList<GoldPlatformAsset>(platform.assets).flatMap(readFees);
  return formatFees(fees.length ? [Math.min(...fees), Math.max(...fees)] : [], language);
};

export const getGoldPlatformName = ({ fa_name, display_name, name }: Platform, language: Language) =>
  (language === 'fa' && (fa_name || display_name)) || name || '';

export const getGoldPlatformAssets = ({ assets }: Platform, language: Language) => {
  const isPersian = language === 'fa';
  return readList<GoldPlatformAsset>(assets)
    .map(({ display_name, fa_name, name }) => (isPersian ? display_name || fa_name || name : name))
    .filter(Boolean)
    .join(isPersian ? '، ' : ', ');
};
