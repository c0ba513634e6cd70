import { createContext, type ReactNode, use } from 'react';

import { useTranlator } from '@/core/language/language';
import type { MarketKind } from '@/data/coins/marketKind';
import { useFontStep } from '@/ui/text/useFontSize';

import type { ListCoin } from '../models';
import { fitRow, fitRows, type RowSizes, takeSmaller } from './rowSizes';

const ColumnSizes = createContext<RowSizes | undefined>(undefined);

type Props = {
  /** The rows, as they were when the list last changed. */
  coins: ListCoin[];
  /** As in the rows. */
  marketKind?: MarketKind;
  timeKey?: string;
  children: ReactNode;
};

/** Gives each column of the coin rows in it one text size. No price tick changes it. */
export const CoinColumns = ({ coins, marketKind: kind, timeKey = '24h', children }: Props) => {
  const { language } = useTranlator();
  const fontStep = useFontStep();
  const { name, note, price, otherPrice, change } = fitRows(coins, { kind, timeKey, language, fontStep });
  // the same record as long as the sizes are the same: every row reads it
  return <ColumnSizes value={{ name, note, price, otherPrice, change }}>{children}</ColumnSizes>;
};

/** The text sizes of a row: those of its columns, but a text that has outgrown its column shrinks alone. */
export const useRowSizes = (coin: ListCoin, { kind, timeKey }: { kind?: MarketKind; timeKey: string }) => {
  const columns = use(ColumnSizes);
  const { language } = useTranlator();
  const fontStep = useFontStep();
  const own = fitRow(coin, { kind, timeKey, language, fontStep });
  const sizes = columns ? takeSmaller(columns, own) : own;
  // the first price grows with no setting, and stays the larger one
  return { ...sizes, otherPrice: Math.min(sizes.otherPrice, sizes.price - fontStep - 1) };
};
