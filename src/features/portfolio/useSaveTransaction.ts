import { useNavigation } from '@react-navigation/native';

import { readRecord } from '@/data/requests/readers';
import { navigateToBottomTab } from '@/ui/navigation/navigation';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { TransactionBody } from './api';
import { useCreatePortfolioTransactionMutation, useEditPortfolioTransactionMutation } from './mutations';

type Target = { portfolioId: string; assetId: number; transactionId?: string };

/** Records a transaction, or changes the one that has an id, and leaves the form. A failure leaves it as it is. */
export const useSaveTransaction = () => {
  const navigation = useNavigation();
  const showFailure = useErrorHandler();
  const create = useCreatePortfolioTransactionMutation();
  const edit = useEditPortfolioTransactionMutation();

  const save = async (body: TransactionBody, { portfolioId, assetId, transactionId }: Target) => {
    try {
      if (transactionId) await edit.mutateAsync({ portfolioId, transactionId, body });
      else await create.mutateAsync({ portfolioId, assetId, body });
    } catch (failure) {
      showFailure(failure);
      // the form is there again after the sign-in
      if (readRecord(failure).status === 401) openLoginSoon();
      return;
    }
    // by then the user may have left
    if (!navigation.isFocused()) return;
    if (transactionId) navigation.goBack();
    else navigateToBottomTab(navigation);
  };

  return { save, isSaving: create.isPending || edit.isPending };
};
