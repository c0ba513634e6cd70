import { createContext, type ReactNode, use, useMemo, useState } from 'react';

import { storage } from '@/core/storage/storage';

type TextSize = {
  /** By how much texts are drawn larger than designed; absent outside the provider. */
  ratio?: number;
  setRatio?: (ratio: number) => void;
};

const TextContext = createContext<TextSize>({});

const restoreRatio = () => {
  const stored = Number(storage.get('ratio'));
  return stored > 0 ? stored : 1;
};

export const TextProvider = ({ children }: { children: ReactNode }) => {
  const [ratio, setRatio] = useState(restoreRatio);
  // every text reads this record: it may change only together with the ratio
  const value = useMemo(() => ({ ratio, setRatio }), [ratio]);
  return <TextContext value={value}>{children}</TextContext>;
};

export const useText = () => use(TextContext);
