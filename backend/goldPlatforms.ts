/*
 * Serves gold platforms to guests as a paged list, as a single record and as the asset quotes of
 * one platform. A platform is known by its place in goldPlatformNames, counted from 1, and its
 * fields follow from that number by remainders or by seeds passed to random and pick. The list and
 * the single record share goldPlatformRecord, while the quotes share goldAsset with the assets
 * nested in that record. Nothing is stored between requests.
 */
import { logoOf, tidy } from './coinRows.ts';
import type { Asset } from './data/asset.ts';
import { findAsset } from './data/assets.ts';
import { goldPlatformNames } from './data/goldPlatforms.ts';
import { pick, random } from './data/noise.ts';
import { now, priceAt, tomanAt } from './data/prices.ts';
import { type Api, type Ctx, notFound, origin, param, reply } from './http.ts';

/**
 * Ids start at 1, so a failed search can be told from a hit by `!id`, and each lookup in
 * goldPlatformNames has to subtract 1.
 */
const ids = goldPlatformNames.map((_, index) => index + 1);
const COLORS = ['b8860b', '946c00', 'c08a1e', '7a5c12', 'a8741a'];
const CAPABILITIES = [
  'online_buy',
  'online_sell',
  'gold_wallet',
  'internal_transfer',
  'physical_redemption',
  'physical_delivery',
];
/**
 * The order counts: soldBy takes a run from the front, so the first slug is offered by each
 * platform and the last one only where the id leaves remainder 4.
 */
const SOLD = ['gold-18k', 'melted-gold', 'silver-gram', 'gold-24k', 'parsian-coin-100'];

/** The first has none of the optional fields, the second leaves its fees to its assets. */
const BARE = 30;
const NO_FEES = 2;
/**
 * In the list this platform's id is the text "4"; its single record still has the number 4.
 */
const ID_AS_TEXT = 4;

const slugOf = (id: number) => goldPlatformNames[id - 1]!.name.toLowerCase();
/**
 * Platform 5 sells one asset (1 + 5 % 5) and platform 4 sells five. A slug that findAsset does not
 * know drops out instead of leaving a gap.
 */
const soldBy = (id: number): Asset[] => SOLD.slice(0, 1 + (id % SOLD.length)).flatMap((slug) => findAsset(slug) ?? []);
/**
 * A random value of 0.5 gives 0.8 percent. toFixed returns text, hence the conversion back to a
 * number.
 */
const fee = (seed: number) => Number((0.2 + random(seed) * 1.2).toFixed(2));

const goldAsset = (c: Ctx, platform: number, asset: Asset) => ({
  id: asset.id,
  name: asset.name,
  fa_name: asset.faName,
  display_name: asset.faName,
  logo_url: logoOf(c, asset),
  buy_fee_percent: fee(platform * 31 + asset.id),
  sell_fee_percent: fee(platform * 37 + asset.id),
  minimum_redemption_mg: 1000,
});

const goldPlatformLogo = (c: Ctx, id: number): string =>
  `${origin(c)}/cr-yrne/img/badges/${goldPlatformNames[id - 1]!.name.slice(0, 1)}/${pick(COLORS, id)}`;

export const goldPlatformRecord = (c: Ctx, id: number, inList = false) => {
  const { name, faName } = goldPlatformNames[id - 1]!;
  const slug = slugOf(id);
  if (id === BARE) return { id, slug, name };
  // Ids 3, 7, 11 and so on have no vault; the custodian and the custody model both hang on this
  // flag and so agree.
  const hasVault = id % 4 !== 3;
  // Some fields change their type with the id. Platform 6 has the number 2191000006 as its phone
  // and 22206 as its license number, while platform 5 has text for both and no minimum redemption.
  return {
    id: inList && id === ID_AS_TEXT ? String(id) : id,
    slug,
    name,
    fa_name: faName,
    display_name: faName,
    logo_url: goldPlatformLogo(c, id),
    website_url: `${origin(c)}/quotes/?platform=${slug}`,
    country: 'IR',
    custodian_name: hasVault ? 'خزانه بانک نمونه' : null,
    founded_at: String(1396 + (id % 8)),
    legal_name: `شرکت داده‌پردازی ${faName}`,
    backing_claim: 'پشتوانه کامل طلای فیزیکی نزد امین',
    email: `info@${slug}.example`,
    phone: id % 2 ? `021-9100${String(1000 + id)}` : 2_191_000_000 + id,
    license_number: id % 3 ? `۱۴۰۲/${(id * 37).toLocaleString('fa-IR', { useGrouping: false })}` : id * 3701,
    android_url: `${origin(c)}/bazaar`,
    ios_url: id % 2 ? null : `${origin(c)}/app`,
    address: 'تهران، خیابان نمونه، ساختمان زرین، طبقه سوم',
    requires_kyc: id % 5 !== 0,
    custody_model: hasVault ? 'bank_vault' : 'private_vault',
    capabilities: CAPABILITIES.filter((_, index) => index < 2 || random(id, index) > 0.4),
    ...(id !== NO_FEES && { buy_fee_percent: fee(id * 3), sell_fee_percent: fee(id * 5) }),
    minimum_redemption_mg: id % 6 === 5 ? null : 5000,
    minimum_purchase_irt: id % 2 ? '100000' : 50_000,
    status: pick(['active', 'active', 'active', 'unknown', 'suspended'], id, 8),
    physical_redemption_status: pick(['active', 'unknown', 'paused'], id, 9),
    license_status: id % 3 ? 'verified' : 'provider_claim',
    channel: { channel_id: id % 2 ? 3000 + id : 0, name: faName },
    assets: soldBy(id).map((asset) => goldAsset(c, id, asset)),
  };
};

export const goldPlatformRoutes = (api: Api): void => {
  api.forGuests('get', '/gold-platforms', (c) => {
    // A missing or non-numeric value gives NaN and so the default; a limit of 0 also becomes 50.
    // The count in the reply is that of all platforms, not of the page.
    const offset = Number(c.req.query('offset')) || 0;
    const limit = Number(c.req.query('limit')) || 50;
    return reply(
      c,
      ids.slice(offset, offset + limit).map((id) => goldPlatformRecord(c, id, true)),
      { count: ids.length },
    );
  });
  // Has to be registered before the route with `:idOrSlug`, because Hono goes by order of
  // registration and would otherwise take "pairs" for a slug.
  api.forGuests('get', '/gold-platforms/pairs', (c) => {
    const time = now();
    const id = ids.find((entry) => slugOf(entry) === c.req.query('financial_provider'));
    if (!id) throw notFound();
    const rows = soldBy(id).map((asset) => {
      const base = goldAsset(c, id, asset);
      // A random value of 0 gives the factor 0.994 and one of 0.5 gives 1. Both prices use the
      // same factor, so they move together.
      const spread = 1 + (random(id, asset.id) - 0.5) * 0.012;
      return {
        base,
        price: tidy((priceAt(asset, time) ?? 0) * spread),
        price_irt: Math.round((tomanAt(asset, time) ?? 0) * spread),
        buy_fee_percent: base.buy_fee_percent,
        sell_fee_percent: base.sell_fee_percent,
        updated_at: time / 1000,
      };
    });
    return reply(c, rows);
  });
  api.forGuests('get', '/gold-platforms/:idOrSlug', (c) => {
    const wanted = param(c, 'idOrSlug');
    // Ids are compared as text, so "04" finds nothing. Slugs are lower case and must match
    // exactly.
    const id = ids.find((entry) => String(entry) === wanted || slugOf(entry) === wanted);
    if (!id) throw notFound();
    return reply(c, goldPlatformRecord(c, id));
  });
};
