/*
 * Shows a small menu in a sheet and, behind it, one page for choosing why to report a message and
 * another for how long to mute its author. The page and both choices are state of this component;
 * `ChoicePage` just displays them. Either page ends in `confirm`, which checks that something was
 * chosen, then that there is a login, and only then sends the request. The outcome is told by a
 * toast or by the error handler after the sheet has been dismissed.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { checkJwtIsExist } from '@/core/utils/account';
import { useIgnoreUserMutation, useProfileData } from '@/features/profile';
import { Icons } from '@/ui/icons/Icons';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import { ConfirmationFrame } from '@/ui/sheets/ConfirmationFrame';
import type { SheetHandle } from '@/ui/sheets/SheetModal';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { apiReportChatMessage } from '../../messages/api';
import { dropAuthor } from '../../messages/queries';
import type { ChatActionTarget } from '../../messages/rowActions';
import { chatTexts } from '../../texts';
import { CHAT_REPORT_REASONS, IGNORE_DURATIONS } from '../reasons';
import { ChoicePage } from './ChoicePage';
import { MenuRow } from './MenuRow';

type Props = {
  channelId: number;
  /**
   * Its author may be missing; the menu then offers the report alone.
   */
  target: ChatActionTarget;
  /**
   * Handed to the frame as `onCancel`. `confirm` does not call it but dismisses the sheet through
   * its ref.
   */
  onClose: () => void;
};

/** Reports a message, or mutes whoever wrote it. Open from the start; a new one for each message. */
export const ChatMessageActionsSheet = ({ channelId, target, onClose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const toast = useToast();
  const handleError = useErrorHandler();
  const queryClient = useQueryClient();
  const sheet = useRef<SheetHandle>(null);
  const me = useProfileData();
  const report = useMutation({ mutationFn: apiReportChatMessage });
  const ignore = useIgnoreUserMutation();
  const [page, setPage] = useState<'menu' | 'report' | 'ignore'>('menu');
  // Kept here and not in the page, so a choice is still there after going back to the menu and
  // opening the page again.
  const [reasonId, setReasonId] = useState<number>();
  const [duration, setDuration] = useState<(typeof IGNORE_DURATIONS)[number]['id']>();
  const { author, messageId } = target;
  // One flag for both requests, so the confirm button of either page shows as busy while one of
  // them is running.
  const isBusy = report.isPending || ignore.isPending;

  /** Without a choice the sheet stays open; whatever comes of the rest, it closes. */
  const confirm = async (request: (() => Promise<unknown>) | undefined, tell: () => void) => {
    // A missing request means that nothing was chosen. This comes before the login check, so
    // somebody signed out is asked for a choice first.
    if (!request) {
      toast({ type: 'warning', message: value.select_an_option });
      return;
    }
    if (!checkJwtIsExist()) {
      sheet.current?.dismiss();
      openLoginSoon();
      return;
    }
    try {
      // `request` is a function so that nothing is sent before the checks above have passed. A
      // rejection skips `tell` and goes to the catch.
      await request();
      sheet.current?.dismiss();
      tell();
    } catch (failure) {
      sheet.current?.dismiss();
      // `page` is the one from the render in which the button was pressed. Going back to the menu
      // while the request runs does not change what the error is said to be about.
      handleError(
        failure,
        page === 'report' ? { subject: chatTexts.yourReport, task: 'sent' } : { subject: value.ignore_user },
      );
    }
  };

  // An id of 0 would count as no choice here; the listed reasons have 3, 4 and 8.
  const sendReport = () =>
    confirm(reasonId ? () => report.mutateAsync({ channelId, messageId, reasonId }) : undefined, () =>
      toast({ type: 'success', message: chatTexts.reported }),
    );

  const muteAuthor = ({ id, username }: { id: number; username: string }) =>
    confirm(duration ? () => ignore.mutateAsync({ username, duration }) : undefined, () => {
      // Runs as part of `tell`, so the author is dropped only once the mute request has succeeded.
      // The request goes by username, this call by id.
      dropAuthor(queryClient, id);
      toast({ type: 'success', message: value.ignore_user_success });
    });

  const { id, username } = author ?? {};
  // Set only for an author with both an id and a username who is not the user of this profile.
  // Without it there is no mute row in the menu.
  const stranger = id && username && id !== me.id ? { id, username } : undefined;

  const renderPage = () => {
    if (page === 'report') {
      return (
        <ChoicePage
          title={value.report}
          onBack={() => setPage('menu')}
          options={CHAT_REPORT_REASONS}
          chosen={reasonId}
          onChoose={setReasonId}
          confirmTitle={value.send_report}
          onConfirm={sendReport}
          isBusy={isBusy}
        />
      );
    }
    // The test of `stranger` also narrows its type for `muteAuthor`. If the author can't be muted,
    // this page falls through to the menu.
    if (page === 'ignore' && stranger) {
      // The `text` of a duration is a key of the translations and is looked up here, whereas the
      // report reasons bring their titles ready to show.
      return (
        <ChoicePage
          title={value.ignore_user}
          onBack={() => setPage('menu')}
          options={IGNORE_DURATIONS.map(({ id: days, text }) => ({ id: days, title: value[text] }))}
          chosen={duration}
          onChoose={setDuration}
          confirmTitle={value.ignore_user_confirm}
          onConfirm={() => muteAuthor(stranger)}
          isBusy={isBusy}
        >
          <Text size={14} style={[styles.description, direction.text, { color: color.COLOR_TEXT_300 }]}>
            {`${value.ignore_user_desc_start} `}
            <Text size={14} weight="700">
              {author?.name || username}
            </Text>
            {` ${value.ignore_user_desc_end}`}
          </Text>
        </ChoicePage>
      );
    }
    return (
      <>
        <MenuRow title={value.report_comment_action} icon={Icons.Flag} onPress={() => setPage('report')} />
        {stranger && <MenuRow title={value.ignore_user} icon={Icons.UserIgnore} onPress={() => setPage('ignore')} />}
      </>
    );
  };

  return (
    <ConfirmationFrame ref={sheet} isVisible onCancel={onClose}>
      {renderPage()}
    </ConfirmationFrame>
  );
};

const styles = StyleSheet.create({ description: { alignSelf: 'stretch', lineHeight: 26, marginBottom: 6 } });
