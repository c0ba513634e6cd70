import type { Language } from '@/core/language/language';
import { CoinModel } from '@/data/coins/coin';
import type { MarketKind } from '@/data/coins/marketKind';
import { readList } from '@/data/requests/readers';

export const CHOOSE_ASSET_KINDS: MarketKind[] = ['crypto', 'gold', 'fiat'];

export type ChooseTab = 'all' | MarketKind;

/** What the server calls the kinds. */
export const CHOOSE_API_TYPE: Record<ChooseTab, string> = {
  all: 'all',
  crypto: 'coin',
  gold: 'commodity',
  fiat: 'fiat',
};

export type ChooseAsset = CoinModel & { kind: MarketKind; fa_symbol: string };

const getKind = (type: string | undefined): MarketKind => {
  if (type === 'commodity') return 'gold';
  return type === 'fiat' ? 'fiat' : 'crypto';
};

/** Gold and currencies are bought in Toman: without a price there they are no choice, nor is the Toman itself. */
export const isOffered = ({ kind, slug, toman }: ChooseAsset) => {
  if (kind === 'crypto') return true;
  return Number(toman) > 0 && (kind === 'gold' ? !slug.endsWith('-premium') : slug !== 'ir-toman');
};

const readChooseAsset = (row: unknown): ChooseAsset | undefined => {
  const coin = CoinModel(row);
  if (!coin.id || !coin.slug) return undefined;
  return { ...coin, kind: getKind(coin.type), fa_symbol: coin.fa_symbol ?? '' };
};

/** The assets of a page, those that are not offered included. */
export const readChooseAssets = (rows: unknown) => readList(rows, readChooseAsset);

export const getChooseAssetTitle = (asset: ChooseAsset, language: Language) => {
  const { kind, name, fa_name: persianName, fa_symbol: persianSymbol } = asset;
  if (kind === 'crypto' || language !== 'fa') return name;
  return (kind === 'gold' && persianSymbol.trim()) || persianName || name;
};

export const isTomanQuoted = ({ kind }: ChooseAsset) => kind !== 'crypto';
