import type { Language } from '@/core/language/language';
import { CoinModel, type CoinSource } from '@/data/coins/coin';
import type { MarketKind } from '@/data/coins/marketKind';
import { readNumeric } from '@/data/coins/numeric';
import { readList, readRecord, readText } from '@/data/requests/readers';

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

export const isChoosable = (row: unknown) => {
  const { id, slug } = readRecord(row);
  return typeof slug === 'string' && slug !== '' && (readNumeric(id) ?? 0) > 0;
};

const getKind = (type: unknown): MarketKind => {
  if (type === 'commodity') return 'gold';
  return type === 'fiat' ? 'fiat' : 'crypto';
};

/** Gold and currencies are bought in Toman: without a price there they are no choice, nor is the Toman itself. */
const isOffered = ({ kind, slug, toman }: ChooseAsset) => {
  if (kind === 'crypto') return true;
  return Number(toman) > 0 && (kind === 'gold' ? !slug.endsWith('-premium') : slug !== 'ir-toman');
};

export const normalizeChooseAssets = (rows: unknown): ChooseAsset[] =>
  readList<CoinSource>(rows)
    .filter(isChoosable)
    .map((row) => ({
      ...CoinModel(row),
      id: Number(row.id),
      kind: getKind(row.type),
      fa_symbol: readText(row.fa_symbol),
    }))
    .filter(isOffered);

export const getChooseAssetTitle = (asset: ChooseAsset, language: Language) => {
  const { kind, name, fa_name: persianName, fa_symbol: persianSymbol } = asset;
  if (kind === 'crypto' || language !== 'fa') return name;
  return (kind === 'gold' && persianSymbol.trim()) || persianName || name;
};

export const isTomanQuoted = ({ kind }: ChooseAsset) => kind !== 'crypto';
