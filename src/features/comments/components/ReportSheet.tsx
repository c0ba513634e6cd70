import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import { CHAT_REPORT_REASONS, ChatReportItem } from '@/features/chat';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import { ConfirmModeSheet } from '@/ui/sheets/ConfirmModeSheet';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { apiReportComment } from '../api';
import type { HubComment } from '../models';

type Props = { comment: HubComment; onClose: () => void };

/** Asks why a comment is reported. Open from the start; a new one for each report. */
export const ReportSheet = ({ comment, onClose }: Props) => {
  const { value } = useTranlator();
  const toast = useToast();
  const handleError = useErrorHandler();
  const report = useMutation({ mutationFn: apiReportComment });
  const [isOpen, setIsOpen] = useState(true);
  const [reasonId, setReasonId] = useState<number>();

  const send = async () => {
    if (!reasonId) {
      toast({ type: 'warning', message: value.select_an_option });
      return;
    }
    if (checkJwtIsExist()) {
      try {
        await report.mutateAsync({ id: comment.id, reasonId });
        toast({ type: 'success', message: 'گزارش شما با موفقیت ثبت شد' });
      } catch (failure) {
        handleError(failure, { subject: 'گزارش شما', task: 'sent' });
      }
    } else {
      openLoginSoon();
    }
    setIsOpen(false);
  };

  return (
    <ConfirmModeSheet
      isVisible={isOpen}
      title={value.report_comment_title}
      confirmCodeForm={CHAT_REPORT_REASONS.map(({ id, title }) => (
        <ChatReportItem key={id} title={title} isSelected={id === reasonId} onPress={() => setReasonId(id)} />
      ))}
      stateBtns="equal"
      destructive
      cancelTitle={value.cancel}
      confirmTitle={value.send_report}
      fetching={report.isPending}
      onCancel={onClose}
      onConfirm={send}
    />
  );
};
