import type { ExchangeDetailModel } from '../models';

const CONTRACT_TYPES = ['otc', 'spot'] as const;
export type ContractType = (typeof CONTRACT_TYPES)[number];

/** The markets of an exchange that can be told apart: the last word of a source names its market. */
export const getPairContractTypes = (sources: ExchangeDetailModel['sources']) => {
  const found = sources
    .filter(({ deprecated }) => !deprecated)
    .map(({ slug, name }) => /(?:^|[-\s])(spot|otc)$/i.exec(slug || name)?.[1]?.toLowerCase());
  return CONTRACT_TYPES.filter((type) => found.includes(type));
};
