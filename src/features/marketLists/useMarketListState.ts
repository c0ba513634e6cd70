import { useSyncExternalStore } from 'react';

import { readStoredJson, writeStoredJson } from '@/core/storage/json';
import { createListeners } from '@/core/utils/listeners';
import type { MarketKind } from '@/data/coins/marketKind';

import { keepUnknownChoices, sanitizeMarketListState } from './listState';
import type { MarketListConfig, MarketListState } from './models';

export type ChangeMarketList = (change: (state: MarketListState) => MarketListState) => void;

const getStorageKey = (kind: MarketKind) => `market_list_state_v1:${kind}`;

/** As stored, whatever that is: only the list's description of the moment tells what of it counts. */
const storedStates = new Map<MarketKind, unknown>();
const { subscribe, tell } = createListeners();

const readStored = (kind: MarketKind) => {
  if (!storedStates.has(kind)) storedStates.set(kind, readStoredJson(getStorageKey(kind)));
  return storedStates.get(kind);
};

/** The sort and filters of a market, shared by its screens and kept across restarts. */
export const useMarketListState = (kind: MarketKind, config: MarketListConfig) => {
  const stored = useSyncExternalStore(subscribe, () => readStored(kind));

  const change: ChangeMarketList = (getNext) => {
    const former = readStored(kind);
    const next = keepUnknownChoices(config, former, getNext(sanitizeMarketListState(config, former)));
    storedStates.set(kind, next);
    writeStoredJson(getStorageKey(kind), next);
    tell();
  };
  return [sanitizeMarketListState(config, stored), change] as const;
};
