import { useTranlator } from '@/core/language/language';
import { openUniversalUrl } from '@/core/utils/links';
import { hubSiteUrl } from '@/data/requests/addresses';
import { ConfirmModeSheet } from '@/ui/sheets/ConfirmModeSheet';
import { SheetText } from '@/ui/sheets/SheetText';

import type { HubComment } from '../models';

type Props = { comment?: HubComment; onClose: () => void };

/** Replies are read and written on the hub: this leads there. */
export const ReplySheet = ({ comment, onClose }: Props) => {
  const { value } = useTranlator();
  const open = () => {
    if (comment) void openUniversalUrl(hubSiteUrl + comment.path);
    onClose();
  };
  return (
    <ConfirmModeSheet
      isVisible={comment !== undefined}
      title={value.replys_comment}
      customDescription={
        <SheetText>{`${value.desc_comment_section_1}\n${value.desc_comment_section_2.trim()} ${value.hub}`}</SheetText>
      }
      stateBtns="equal"
      cancelTitle={value.close}
      confirmTitle={value.send_reply}
      onCancel={onClose}
      onConfirm={open}
    />
  );
};
