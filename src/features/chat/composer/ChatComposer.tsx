import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { toPersianDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import type { Numeric } from '@/data/coins/numeric';
import type { Place } from '@/data/publishing/place';
import { useWriting } from '@/data/publishing/useWriting';
import { dropSent, textDraft, useDraft } from '@/features/drafts';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { Icons } from '@/ui/icons/Icons';
import { FormInput } from '@/ui/inputs/FormInput';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

import { chatTexts } from '../texts';

const SHORTEST_TEXT = 4;
/** What is left when the field begins to say so. */
const LITTLE_ROOM = 100;
/** What fits into one line. */
const LINE = 33;

type Props<Row extends { id?: Numeric }> = {
  place: Place<Row>;
  /** Tells whether the text was posted; else it stays. */
  onPost: (text: string) => Promise<boolean>;
  isPosting: boolean;
  placeholder?: string;
  /** Without it a text may be as long as somebody likes. */
  longestText?: number;
};

export const ChatComposer = <Row extends { id?: Numeric }>({
  place,
  onPost,
  isPosting,
  placeholder,
  longestText,
}: Props<Row>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const [text, change] = useDraft(place.subject, textDraft);
  const prepareChange = useWriting(place, text !== '');

  const press = useSinglePress(async () => {
    if (await onPost(text)) change(dropSent(text));
  }, isPosting);

  const renderSendButton = () => {
    if (isPosting) return <LogoLoader size={20} />;
    return (
      <>
        {longestText !== undefined && text.length > longestText - LITTLE_ROOM && (
          <Text size={10} style={{ color: color.COLOR_RED_PRIMARY }}>
            {toPersianDigits(`${longestText}/${text.length}`)}
          </Text>
        )}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={chatTexts.send}
          hitSlop={5}
          onPress={() => void press()}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Icons.SendButton width={35} height={35} />
        </Pressable>
      </>
    );
  };

  return (
    <View style={styles.composer}>
      <FormInput
        type="comment"
        multiline
        accessibilityLabel={placeholder ?? value.chat_message_placeholder}
        placeholder={placeholder ?? value.chat_message_placeholder}
        backgroundColor={color.COLOR_SURFACE_200}
        maxLength={longestText}
        textAlign="right"
        initialValue={text}
        onChangeText={(typed) => {
          prepareChange();
          change(() => typed);
        }}
        renderIcon3={
          text.length < SHORTEST_TEXT ? undefined : () => <View style={styles.send}>{renderSendButton()}</View>
        }
        style={(text.length > LINE || text.includes('\n')) && styles.tall}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // the field brings the other half of the page's margin
  composer: { paddingVertical: 10, paddingHorizontal: 10 },
  tall: { height: 110 },
  send: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
