import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { DeleteModeSheet } from '@/ui/sheets/DeleteModeSheet';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { useDeletePortfolioAssetMutation, useDeletePortfolioTransactionMutation } from '../mutations';
import { getPortfolioTexts } from '../texts';

type Props = {
  portfolioId: string;
  assetId: number;
  assetName: string;
  /** Without it the asset goes with all its transactions. */
  transactionId?: string;
  onDeleted: () => void;
  /** The sheet has closed. */
  onClosed: () => void;
};

/** Asks before one or all transactions of an asset are deleted, and deletes them. */
export const DeletionSheet = ({ portfolioId, assetId, assetName, transactionId, onDeleted, onClosed }: Props) => {
  const { value, language } = useTranlator();
  const showFailure = useErrorHandler();
  const [isOpen, setIsOpen] = useState(true);
  const deleteTransaction = useDeletePortfolioTransactionMutation();
  const deleteAsset = useDeletePortfolioAssetMutation();

  const confirm = async () => {
    try {
      if (transactionId) await deleteTransaction.mutateAsync({ portfolioId, assetId, transactionId });
      else await deleteAsset.mutateAsync({ portfolioId, assetId });
      setIsOpen(false);
      onDeleted();
    } catch (failure) {
      const subject = transactionId ? getPortfolioTexts(language).transaction(assetName) : assetName;
      showFailure(failure, { subject, task: 'deleted' });
    }
  };

  return (
    <DeleteModeSheet
      isVisible={isOpen}
      title={value.delete_trans_title}
      description={transactionId ? value.delete_trans : value.delete_trans_all}
      cancelTitle={value.cancel}
      confirmTitle={value.delete}
      fetching={deleteTransaction.isPending || deleteAsset.isPending}
      onCancel={onClosed}
      onConfirm={confirm}
    />
  );
};
