import type { Numeric } from '@/data/coins/numeric';
import { readNumber } from '@/data/requests/readers';

import type { TransactionBody } from './api';
import { type AmountUnit, canSell, getUnits } from './arithmetic';
import type { PortfoCoinModel, TransactionModel, TransactionType } from './models';

/** What the form holds when it is to be saved; what is empty or cannot be read is undefined. */
export type TransactionDraft = {
  type: TransactionType;
  assetId?: number;
  time?: string;
  /** Of one unit, in dollars. */
  price?: number;
  /** A dollar in Toman. */
  rate?: number;
  amount: string;
  unit: AmountUnit;
  /** The prices are those of now, which move while the form is filled in. */
  isAtPresentPrices?: boolean;
  /** The units behind an amount that nobody has typed. */
  exactUnits?: Numeric;
  /** The holdings may have changed since they were fetched: only the server knows what can be sold. */
  areHoldingsBehind?: boolean;
};

export type TransactionFault =
  | 'asset'
  | 'time'
  | 'price'
  | 'rate'
  | 'amount'
  | 'giftInMoney'
  | 'nothingHeld'
  | 'notHeld'
  | 'tooMuch';

/** Why an amount comes to no units. */
const findUnitsFault = ({ unit, price, rate }: TransactionDraft): TransactionFault => {
  if (unit !== 'coin' && !price) return 'giftInMoney';
  return unit === 'toman' && !rate ? 'rate' : 'amount';
};

const readAmount = (units?: Numeric) => ((readNumber(units) ?? 0) > 0 ? units : undefined);

/** By how much a rounded balance may be above the exact one. */
const ROUNDED = 5e-4;

/** What is worth no more than the balance that is shown can be sold, though its price has moved since. */
const keepWithinBalance = (units: Numeric | undefined, draft: TransactionDraft, assets: readonly PortfoCoinModel[]) => {
  const holding = assets.find(({ asset_id: id }) => id === draft.assetId);
  if (!draft.isAtPresentPrices || draft.unit === 'coin' || canSell(units, holding?.amount)) return units;
  const balance = (draft.unit === 'usd' ? holding?.value_usd : holding?.value_irt) ?? 0;
  return Number(draft.amount) <= balance * (1 + ROUNDED) ? holding?.amount : units;
};

const findSaleFault = (
  { assetId }: TransactionDraft,
  units: Numeric,
  assets: readonly PortfoCoinModel[],
  edited?: TransactionModel,
): TransactionFault | undefined => {
  const holding = assets.find(({ asset_id: id }) => id === assetId);
  if (!holding && !edited) return assets.length ? 'notHeld' : 'nothingHeld';
  return canSell(units, holding?.amount, edited?.amount) ? undefined : 'tooMuch';
};

/** What to send, or the first field at fault. */
export const checkTransaction = (
  draft: TransactionDraft,
  assets: readonly PortfoCoinModel[],
  edited?: TransactionModel,
): TransactionBody | TransactionFault => {
  const { type, time, price, rate, amount, unit, exactUnits } = draft;
  if (!draft.assetId) return 'asset';
  if (!time) return 'time';
  if (price === undefined) return 'price';
  if (rate === undefined) return 'rate';
  if (!amount) return 'amount';

  const entered = exactUnits ?? getUnits(amount, unit, { price, rate });
  const isSale = type === 'sell';
  const units = readAmount(isSale ? keepWithinBalance(entered, draft, assets) : entered);
  if (units === undefined) return findUnitsFault(draft);
  const saleFault = isSale && !draft.areHoldingsBehind && findSaleFault(draft, units, assets, edited);
  return saleFault || { type, amount: units, unit_price_usd: price, usd_irt_rate: rate, time };
};
