import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { isRefusal } from '@/data/requests/errors';
import { navigateToBottomTab } from '@/ui/navigation/navigation';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { TransactionBody } from './api';
import { useCreatePortfolioTransactionMutation, useEditPortfolioTransactionMutation } from './mutations';

type Target = { portfolioId: string; assetId: number };

/** Records a transaction, or changes the one that has an id, and leaves the form. A failure leaves it as it is. */
export const useSaveTransaction = (transactionId?: string) => {
  const navigation = useNavigation();
  const showFailure = useErrorHandler();
  const create = useCreatePortfolioTransactionMutation();
  const edit = useEditPortfolioTransactionMutation();
  const unanswered = useRef<string[]>([]);
  const [isSaved, setSaved] = useState(false);

  useLeaveWhenDone(isSaved, () => (transactionId ? navigation.goBack() : navigateToBottomTab(navigation)));

  const save = async (body: TransactionBody, { portfolioId, assetId }: Target) => {
    try {
      if (transactionId) await edit.mutateAsync({ portfolioId, transactionId, body });
      else await create.mutateAsync({ portfolioId, assetId, body, unanswered: unanswered.current });
      setSaved(true);
    } catch (failure) {
      if (!isRefusal(failure)) unanswered.current = [...unanswered.current, body.time];
      showFailure(failure);
    }
  };

  return { save, isSaved };
};
