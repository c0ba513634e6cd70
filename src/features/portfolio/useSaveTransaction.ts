import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { UnknownOutcome } from '@/data/publishing/lostAnswer';
import { isRefusal, isRetryableRequestError } from '@/data/requests/errors';
import { navigateToBottomTab } from '@/ui/navigation/navigation';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { TransactionBody } from './api';
import { useCreatePortfolioTransactionMutation, useEditPortfolioTransactionMutation } from './mutations';
import { type Attempts, placeTransaction } from './recordTransaction';

type Target = {
  portfolioId: string;
  assetId: number;
  /** What people have entered. */
  entry: string;
  /** Nobody has stated when that day the trade took place. */
  isHourOpen: boolean;
  /** What a failure is about, for somebody who has gone on to another page. */
  subject: string;
};

/** Records a transaction, or changes the one that has an id, and leaves the form. A failure leaves it as it is. */
export const useSaveTransaction = (transactionId?: string) => {
  const navigation = useNavigation();
  const showFailure = useErrorHandler();
  const create = useCreatePortfolioTransactionMutation();
  const edit = useEditPortfolioTransactionMutation();
  const attempts = useRef<Attempts>({ trades: [], mayBeStored: false });
  const [isSaved, setSaved] = useState(false);

  useLeaveWhenDone(isSaved, () => (transactionId ? navigation.goBack() : navigateToBottomTab(navigation)));

  /** An earlier press may have changed the holdings: only the server knows what can be sold. */
  const mayBeStored = () => attempts.current.mayBeStored;

  const save = async (entered: TransactionBody, { entry, isHourOpen, subject, ...key }: Target) => {
    try {
      const body = isHourOpen ? await placeTransaction(entered, key, transactionId) : entered;
      if (transactionId) await edit.mutateAsync({ portfolioId: key.portfolioId, transactionId, body });
      else await create.mutateAsync({ ...key, body, entry, attempts: attempts.current });
      setSaved(true);
    } catch (failure) {
      // a correction can be sent again whatever has become of it
      const isInDoubt = !transactionId && mayBeStored() && isRetryableRequestError(failure);
      if (transactionId && !isRefusal(failure)) attempts.current.mayBeStored = true;
      showFailure(isInDoubt ? new UnknownOutcome() : failure, { subject });
    }
  };

  return { save, isSaved, mayBeStored };
};
