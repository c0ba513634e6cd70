import { createSettings } from '@/core/settings/createSettings';
import { readStoredJson, writeStoredJson } from '@/core/storage/json';
import { StorageKeys } from '@/core/storage/storageKeys';
import { isId, readNumber, readRecord } from '@/data/requests/readers';

/** What the converter shows again at the next start. */
export type ConverterPreferences = {
  /** Null until an asset is picked or the default one is known. */
  firstCoinId: number | null;
  secondCoinId: number | null;
  /** Plain decimal text. */
  firstAmount: string;
  /** It was worked out from the second amount, and has more decimals than anybody would type. */
  isFirstConverted?: boolean;
};

const readCoinId = (id: unknown) => (isId(id) ? id : null);

const readAmount = (amount: unknown) => {
  const isAmount = typeof amount === 'string' && (amount === '' || (readNumber(amount) ?? -1) >= 0);
  return isAmount ? amount : '1';
};

export const readPreferences = (stored: unknown): ConverterPreferences => {
  const { firstCoinId, secondCoinId, firstAmount, isFirstConverted } = readRecord(stored);
  return {
    firstCoinId: readCoinId(firstCoinId),
    secondCoinId: readCoinId(secondCoinId),
    firstAmount: readAmount(firstAmount),
    isFirstConverted: isFirstConverted === true || undefined,
  };
};

const preferences = createSettings<ConverterPreferences>({
  initial: readPreferences(readStoredJson(StorageKeys.ASYNC_CONVERTER_PREFERENCES)),
  save: (next) => writeStoredJson(StorageKeys.ASYNC_CONVERTER_PREFERENCES, next),
  skipUnchanged: true,
});

export const updateConverterPreferences = preferences.update;

export const useConverterPreferences = (): ConverterPreferences => ({
  firstCoinId: preferences.useField('firstCoinId'),
  secondCoinId: preferences.useField('secondCoinId'),
  firstAmount: preferences.useField('firstAmount'),
  isFirstConverted: preferences.useField('isFirstConverted'),
});
