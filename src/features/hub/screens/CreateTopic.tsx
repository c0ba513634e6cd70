import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useWriting } from '@/data/publishing/useWriting';
import { useCoinContext } from '@/features/coins';
import { useDraft } from '@/features/drafts';
import { Header } from '@/ui/headers/Header';
import { Icons } from '@/ui/icons/Icons';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { Container } from '@/ui/layout/Container';
import { PictureChooser } from '@/ui/modals/PictureChooser';
import type { Routes } from '@/ui/navigation/routes';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toast/toast';

import { AutoHeightInput } from '../composer/components/AutoHeightInput';
import { PictureStrip, PictureTools } from '../composer/components/PictureStrip';
import { TopicPreviewSheet } from '../composer/components/TopicPreviewSheet';
import { findDraftProblem, SHORTEST_TEXT } from '../composer/draft';
import { composerTexts } from '../composer/texts';
import { dropOldSuggestion, type TopicDraft, topicDraft } from '../composer/topicDraft';
import { getTopicPlace } from '../composer/topicPlace';
import { MOST_PICTURES, useImageUpload } from '../composer/useImageUpload';
import { usePublishTopic } from '../composer/usePublishTopic';
import { ActionBar, ActionButton } from '../rows/components/ActionBar';

/** Writes a topic or an analysis about a coin: the given one, else the one that was current when the page opened. */
export const CreateTopic = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'CreateTopic'>>();
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const toast = useToast();
  const { coinObject, setCurrentCoin, resetCoin } = useCoinContext();
  const isIdea = params?.action === 'createIdea';
  // another page may change the current coin meanwhile
  const [openedFor] = useState(coinObject);
  const about = params?.coin ?? openedFor;
  const subject = `${isIdea ? 'analysis' : 'topic'} ${about.id}`;
  const [draft, change] = useDraft(subject, topicDraft);
  const prepareChange = useWriting(getTopicPlace(subject, about.topic_tag), draft.text !== '');
  const [isPreviewing, setPreviewing] = useState(false);
  const closePreview = () => setPreviewing(false);
  const { publish, isPublishing, sent } = usePublishTopic({ coin: about, subject, change, closePreview });
  const topic = sent ?? draft;
  const edit = (changes: Partial<TopicDraft>) => {
    if (sent) return;
    prepareChange();
    // with its text goes what was suggested for it
    change((current) => ({ ...current, ...(changes.text === '' && { suggestion: undefined }), ...changes }));
  };
  const upload = useImageUpload(subject, topic.pictures, (next) =>
    change((current) => ({ ...current, pictures: next(current.pictures) })),
  );
  const { pictures, setChooserOpen, waitForPictures } = upload;

  const { coin, needResetCoin } = params ?? {};
  useEffect(() => {
    if (!coin) return undefined;
    setCurrentCoin(coin);
    return needResetCoin ? () => resetCoin(coin.id) : undefined;
  }, [coin, needResetCoin, setCurrentCoin, resetCoin]);

  const attach = () => {
    Keyboard.dismiss();
    if (pictures.length < MOST_PICTURES) setChooserOpen(true);
    else toast({ type: 'fail', message: composerTexts.tooManyPictures });
  };
  const cancel = () => {
    upload.stopWaiting();
    closePreview();
  };
  const review = () => {
    const problem = findDraftProblem({ text: topic.text, isIdea, pictures });
    if (problem) {
      toast({ type: 'fail', message: problem });
      return;
    }
    change(dropOldSuggestion);
    setPreviewing(true);
  };
  const isShort = topic.text.length < SHORTEST_TEXT;

  return (
    <Container>
      <Header navigation={navigation} title={isIdea ? value.new_idea : value.new_topic} />
      <AboveKeyboard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Text size={12} style={[styles.label, direction.text, { color: color.COLOR_TEXT_300 }]}>
            {value.desc}
          </Text>
          <AutoHeightInput
            accessibilityLabel={value.desc}
            value={topic.text}
            onTextChange={(text) => edit({ text })}
            minCharacter={isShort ? SHORTEST_TEXT : 0}
          />
          <PictureStrip
            pictures={pictures}
            renderTools={
              sent
                ? undefined
                : (picture) => (
                    <PictureTools
                      picture={picture}
                      onRemove={() => upload.removePicture(picture)}
                      onTryAgain={() => upload.tryAgain(picture)}
                    />
                  )
            }
          />
        </ScrollView>
        <ActionBar>
          <ActionButton title={composerTexts.review} inactive={isShort} onPress={review} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={value.choose_picture}
            disabled={Boolean(sent)}
            onPress={attach}
            style={({ pressed }) => [
              styles.attach,
              { backgroundColor: color.COLOR_SURFACE_200, opacity: pressed ? 0.6 : 1 },
            ]}
          >
            <Icons.Attachment width={22} height={22} stroke={color.COLOR_TEXT_300} />
          </Pressable>
        </ActionBar>
      </AboveKeyboard>
      <PictureChooser
        isVisible={upload.isChooserOpen}
        onClose={() => setChooserOpen(false)}
        onChoose={(source) => void upload.addPicture(source)}
      />
      <TopicPreviewSheet
        isVisible={isPreviewing}
        isIdea={isIdea}
        topic={topic}
        onChange={edit}
        pictures={pictures}
        isPublishing={isPublishing}
        onCancel={isPublishing && !upload.isWaiting ? undefined : cancel}
        onPublish={(finished) => {
          // what was suggested is the same at the next try, also for a text that was corrected in the preview
          if (draft.suggestion) edit({ suggestion: { ...draft.suggestion, text: finished.text } });
          return publish({ ...draft, ...finished, waitForPictures });
        }}
        onClose={closePreview}
      />
    </Container>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 20, paddingVertical: 16 },
  label: { marginBottom: 6 },
  attach: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
