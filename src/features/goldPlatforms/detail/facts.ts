import type { TranslationTable } from '@/core/language/en';
import { keepOrder } from '@/core/language/keepOrder';
import type { Language } from '@/core/language/language';
import { toLatinDigits, writeDigits } from '@/core/numbers/digitText';
import { formatLocalFee, formatLocalNumber } from '@/core/numbers/localNumber';
import { dedupeByKey } from '@/data/cache/paging';
import { readNumber } from '@/data/requests/readers';

import { nameCustody } from '../cardTexts';
import type { GoldPlatformAsset, GoldPlatformPair, GoldPlatformRecord } from '../models';
import { findPhoneNumber } from './phoneNumber';

/** Of the platform, else of its first asset that has one. */
export const getGoldPlatformSideFee = (platform: GoldPlatformRecord, side: 'buy' | 'sell') =>
  [platform, ...platform.assets]
    .map((owner) => owner[`${side}_fee_percent`])
    .find((fee) => fee !== undefined && fee >= 0);

/** Of the platform, else the largest one of its assets. */
export const getGoldPlatformMinRedemption = ({ minimum_redemption_mg: own = 0, assets }: GoldPlatformRecord) =>
  own > 0 ? own : Math.max(0, ...assets.map((asset) => asset.minimum_redemption_mg ?? 0));

/** In Latin digits; a number without its first 0 gets it back. */
export const formatGoldPlatformPhone = (phone: string) => toLatinDigits(phone.trim()).replace(/^[1-9]\d{9}$/, '0$&');

export type GoldPlatformAssetCard = { asset: GoldPlatformAsset; pair?: GoldPlatformPair };

/** What a platform trades: with its prices, or without while there are none. */
export const getGoldPlatformAssetCards = (
  assets: GoldPlatformAsset[],
  pairs: GoldPlatformPair[] = [],
): GoldPlatformAssetCard[] => {
  const cards = pairs.length ? pairs.map((pair) => ({ asset: pair.base, pair })) : assets.map((asset) => ({ asset }));
  return dedupeByKey(cards, ({ asset }) => asset.id);
};

export type Fact = {
  label: string;
  text: string;
  /** What a press opens. */
  address?: string;
};

const keepKnown = (facts: [label: string, text: string | undefined | false][]): Fact[] =>
  facts.flatMap(([label, text]) => (text ? [{ label, text }] : []));

export const describeTerms = (platform: GoldPlatformRecord, language: Language, texts: TranslationTable) => {
  const { country, requires_kyc: needsKyc, founded_at: founded } = platform;
  const redemption = getGoldPlatformMinRedemption(platform);
  const purchase = readNumber(platform.minimum_purchase_irt) ?? 0;
  const [buyFee, sellFee] = (['buy', 'sell'] as const).map((side) => getGoldPlatformSideFee(platform, side));
  return keepKnown([
    [texts.gold_platform_country, country === 'IR' ? texts.gold_platform_country_ir : country],
    [texts.gold_platform_requires_kyc, needsKyc !== undefined && (needsKyc ? texts.yes : texts.no)],
    [texts.gold_platform_min_redemption, redemption > 0 && formatLocalNumber(redemption, language, 2)],
    [texts.gold_platform_min_purchase, purchase > 0 && `${formatLocalNumber(purchase, language)} ${texts.toman}`],
    [texts.gold_platform_buy_fee, buyFee !== undefined && formatLocalFee(buyFee, language, 2)],
    [texts.gold_platform_sell_fee, sellFee !== undefined && formatLocalFee(sellFee, language, 2)],
    [texts.gold_platform_founded, writeDigits(founded, language)],
  ]);
};

export const describeRegistration = (platform: GoldPlatformRecord, texts: TranslationTable) => {
  const licenses = new Map([
    ['provider_claim', texts.gold_platform_license_provider_claim],
    ['verified', texts.gold_platform_license_verified],
  ]);
  return keepKnown([
    [texts.gold_platform_legal_name, platform.legal_name],
    [texts.gold_platform_license_number, platform.license_number],
    [texts.gold_platform_license_status, licenses.get(platform.license_status)],
    [texts.gold_platform_custody, nameCustody(platform, texts)],
    [texts.gold_platform_custodian, platform.custodian_name],
    [texts.gold_platform_backing, platform.backing_claim],
  ]);
};

export const listCapabilities = ({ capabilities }: GoldPlatformRecord, texts: TranslationTable) => {
  const names = new Map([
    ['online_buy', texts.gold_platform_cap_online_buy],
    ['online_sell', texts.gold_platform_cap_online_sell],
    ['gold_wallet', texts.gold_platform_cap_gold_wallet],
    ['internal_transfer', texts.gold_platform_cap_internal_transfer],
    ['physical_redemption', texts.gold_platform_cap_physical_redemption],
    ['physical_delivery', texts.gold_platform_cap_physical_delivery],
  ]);
  return capabilities.map((capability) => names.get(capability) ?? capability);
};

/** Each number runs from the left, beside a Persian word too: "داخلی ۲: ۰۲۱ - ۹۱۰۰۱۰۰۱". */
const keepNumbersInOrder = (text: string) =>
  /\p{L}/u.test(text) ? text.replace(/[(+]*\d(?:[\d\s()+./–-]*\d)?/g, keepOrder) : text;

/** The ways to reach a platform, each with what a press opens. */
export const listContacts = (platform: GoldPlatformRecord, language: Language, texts: TranslationTable): Fact[] => {
  const phone = formatGoldPlatformPhone(platform.phone);
  const number = findPhoneNumber(phone);
  const { email, android_url: android, ios_url: ios, address } = platform;
  return [
    phone && {
      label: texts.gold_platform_phone,
      text: writeDigits(keepNumbersInOrder(phone), language),
      address: number && `tel:${number}`,
    },
    email && { label: texts.email, text: email, address: `mailto:${email}` },
    android && { label: texts.gold_platform_android_app, text: texts.gold_platform_download, address: android },
    ios && { label: texts.gold_platform_ios_app, text: texts.gold_platform_download, address: ios },
    address && { label: texts.gold_platform_address, text: address },
  ].filter((contact) => contact !== '');
};
