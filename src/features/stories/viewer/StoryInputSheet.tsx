import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { checkJwtIsExist } from '@/core/utils/account';
import { dropSent, textDraft, useDraft } from '@/features/drafts';
import { FormInput } from '@/ui/inputs/FormInput';
import { ConfirmationFrame } from '@/ui/sheets/ConfirmationFrame';
import { SheetButton } from '@/ui/sheets/SheetButton';
import type { SheetHandle } from '@/ui/sheets/SheetModal';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { StoryGroup } from '../models';
import { useCreateStoryCommentMutation } from '../queries';
import { getStoryTexts } from '../texts';

/** Of the draft. */
const SUBJECT = 'story';

/** The sheet has gone by then. */
const TOAST_DELAY_MS = 1000;

type Props = { story?: StoryGroup['stories'][number]; isVisible: boolean; onClose: () => void };

/** Takes a comment on a story, and stays open while something is left to send. */
export const StoryInputSheet = ({ story, isVisible, onClose }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const texts = getStoryTexts(language);
  const toast = useToast();
  const handleError = useErrorHandler({ hidesServerFault: true, unknownOutcome: texts.maybeCommented });
  const sheet = useRef<SheetHandle>(null);
  const comment = useCreateStoryCommentMutation(SUBJECT);
  // stories go on by themselves: a text stays at hand when its story has gone
  const [text, change] = useDraft(SUBJECT, textDraft);

  const send = async () => {
    if (!story?.post_id || !text.trim()) return;
    Keyboard.dismiss();
    try {
      await comment.mutateAsync({ postId: story.post_id, text });
    } catch (failure) {
      handleError(failure, { subject: texts.yourComment, task: 'sent' });
      // the way to a new sign-in is offered, and the sheet would lie over it
      if (!checkJwtIsExist()) sheet.current?.dismiss();
      return;
    }
    let rest = '';
    change((current) => (rest = dropSent(text)(current)));
    if (!rest) sheet.current?.dismiss();
    setTimeout(() => toast({ type: 'success', message: texts.commented }), rest ? 0 : TOAST_DELAY_MS);
  };

  return (
    <ConfirmationFrame ref={sheet} isVisible={isVisible} holdsText title={texts.comment} onCancel={onClose}>
      <View style={styles.field}>
        <FormInput
          type="comment"
          multiline
          accessibilityLabel={texts.comment}
          placeholder={texts.commentHint}
          placeholderTextColor={color.COLOR_TEXT_200}
          initialValue={text}
          onChangeText={(typed) => change(() => typed)}
          textAlign={language === 'fa' ? 'right' : 'left'}
          style={styles.input}
        />
      </View>
      <SheetButton
        title={texts.comment}
        color={color.COLOR_ON_PRIMARY}
        backgroundColor={color.COLOR_PRIMARY}
        fetching={comment.isPending}
        onPress={send}
        style={styles.button}
      />
    </ConfirmationFrame>
  );
};

const styles = StyleSheet.create({
  // the field brings a margin of its own
  field: { alignSelf: 'stretch', marginHorizontal: -10 },
  input: { height: 100, textAlignVertical: 'top', paddingVertical: 10 },
  button: { alignSelf: 'stretch', height: 48, marginTop: 15 },
});
