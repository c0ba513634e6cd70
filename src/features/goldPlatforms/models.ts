import type { ChatChannel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';
import { readRecord } from '@/data/requests/readers';

type Names = { name?: string | null; fa_name?: string | null; display_name?: string | null };

type GoldFees = {
  /** In percent. */
  buy_fee_percent?: number | null;
  sell_fee_percent?: number | null;
};

export type GoldPlatformAsset = Names &
  GoldFees & {
    /** Of the coin. */
    id: number;
    logo_url?: string;
    minimum_redemption_mg?: number | null;
  };

/** A place that sells, buys and keeps gold, as the server sent it: any field but the id may be missing. */
export type GoldPlatformRecord = Names &
  GoldFees & {
    id: number;
    slug?: string;
    logo_url?: string;
    website_url?: string;
    country?: string;
    requires_kyc?: boolean | null;
    /** "bank_vault" or "private_vault" */
    custody_model?: string;
    custodian_name?: string;
    /** "online_buy", "physical_delivery", … */
    capabilities?: string[] | null;
    minimum_redemption_mg?: number | null;
    minimum_purchase_irt?: Numeric | null;
    founded_at?: string;
    /** "active", "unknown"; anything else is inactive. */
    status?: string;
    physical_redemption_status?: string;
    legal_name?: string;
    license_number?: Numeric;
    /** "provider_claim" or "verified" */
    license_status?: string;
    backing_claim?: string;
    phone?: Numeric;
    email?: string;
    android_url?: string | null;
    ios_url?: string | null;
    address?: string;
    assets?: GoldPlatformAsset[] | null;
    channel?: ChatChannel;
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

export const hasGoldPlatformId = (record: unknown) => Number.isSafeInteger(readRecord(record).id);
