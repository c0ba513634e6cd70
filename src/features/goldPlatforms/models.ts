import { type ChatChannel, readChannel } from '@/data/coins/coin';
import { type Numeric, readFigure } from '@/data/coins/numeric';
import {
  isId,
  readList,
  readNumber,
  readRecord,
  readText,
  readTexts,
  readWebAddress,
  readWords,
} from '@/data/requests/readers';

export type Names = { name: string; fa_name: string; display_name: string };

export type GoldFees = {
  /** In percent. */
  buy_fee_percent?: number;
  sell_fee_percent?: number;
};

export type GoldPlatformAsset = Names &
  GoldFees & {
    /** Of the coin. */
    id: number;
    logo_url: string;
    minimum_redemption_mg?: number;
  };

/** A place that sells, buys and keeps gold. Texts that the server did not send are empty, other fields absent. */
export type GoldPlatformRecord = Names &
  GoldFees & {
    id: number;
    slug: string;
    logo_url: string;
    website_url: string;
    country: string;
    requires_kyc?: boolean;
    /** "bank_vault" or "private_vault" */
    custody_model: string;
    custodian_name: string;
    /** "online_buy", "physical_delivery", … */
    capabilities: string[];
    minimum_redemption_mg?: number;
    minimum_purchase_irt?: Numeric;
    founded_at: string;
    /** "active", "unknown"; anything else is inactive. */
    status: string;
    physical_redemption_status: string;
    legal_name: string;
    license_number: string;
    /** "provider_claim" or "verified" */
    license_status: string;
    backing_claim: string;
    phone: string;
    email: string;
    android_url: string;
    ios_url: string;
    address: string;
    assets: GoldPlatformAsset[];
    channel: ChatChannel;
  };

/** What a platform asks for an asset. */
export type GoldPlatformPair = GoldFees & {
  base: GoldPlatformAsset;
  price_irt?: Numeric;
  price?: Numeric;
  /** In seconds. */
  updated_at?: number;
};

export type GoldPlatformPage = {
  items: GoldPlatformRecord[];
  /** How many rows came, unusable ones included. */
  received?: number;
  /** Of the whole list. */
  total?: number;
};

/** Undefined for a record without an id. */
const readAsset = (value: unknown): GoldPlatformAsset | undefined => {
  const sent = readRecord(value);
  if (!isId(sent.id)) return undefined;
  return {
    id: sent.id,
    name: readText(sent.name),
    fa_name: readText(sent.fa_name),
    display_name: readText(sent.display_name),
    logo_url: readText(sent.logo_url),
    buy_fee_percent: readNumber(sent.buy_fee_percent),
    sell_fee_percent: readNumber(sent.sell_fee_percent),
    minimum_redemption_mg: readNumber(sent.minimum_redemption_mg),
  };
};

export const GoldPlatformRecord = (value: unknown): GoldPlatformRecord | undefined => {
  const asset = readAsset(value);
  if (!asset) return undefined;
  const sent = readRecord(value);
  return {
    ...asset,
    slug: readText(sent.slug),
    website_url: readWebAddress(sent.website_url),
    country: readWords(sent.country),
    requires_kyc: typeof sent.requires_kyc === 'boolean' ? sent.requires_kyc : undefined,
    custody_model: readText(sent.custody_model),
    custodian_name: readWords(sent.custodian_name),
    capabilities: readTexts(sent.capabilities),
    minimum_purchase_irt: readFigure(sent.minimum_purchase_irt),
    founded_at: readWords(sent.founded_at),
    status: readText(sent.status),
    physical_redemption_status: readText(sent.physical_redemption_status),
    legal_name: readWords(sent.legal_name),
    license_number: readWords(sent.license_number),
    license_status: readText(sent.license_status),
    backing_claim: readWords(sent.backing_claim),
    phone: readWords(sent.phone),
    email: readWords(sent.email),
    android_url: readWebAddress(sent.android_url),
    ios_url: readWebAddress(sent.ios_url),
    address: readWords(sent.address),
    assets: readList(sent.assets, readAsset),
    channel: readChannel(sent.channel),
  };
};

export const GoldPlatformPair = (value: unknown): GoldPlatformPair | undefined => {
  const sent = readRecord(value);
  const base = readAsset(sent.base);
  return (
    base && {
      base,
      price_irt: readFigure(sent.price_irt),
      price: readFigure(sent.price),
      buy_fee_percent: readNumber(sent.buy_fee_percent),
      sell_fee_percent: readNumber(sent.sell_fee_percent),
      updated_at: readNumber(sent.updated_at),
    }
  );
};
