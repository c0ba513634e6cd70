import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useMutation } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { useSheetSettledTask } from '@/ui/sheets/useSheetSettledTask';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toast/toast';

import { ANALYSIS, DISCUSSION } from '../../rows/categories';
import { apiGenerateTopicTitle } from '../api';
import { type FinishedTopic, findTopicProblem, SHORTEST_TEXT } from '../draft';
import { composerTexts } from '../texts';
import type { TopicDraft } from '../topicDraft';
import type { TopicPicture } from '../useImageUpload';
import { useTopicCategories } from '../useTopicCategories';
import { AutoHeightInput } from './AutoHeightInput';
import { PictureStrip } from './PictureStrip';
import { TopicCategorySheet } from './TopicCategorySheet';

type Props = {
  isVisible: boolean;
  /** An analysis: its category is settled. */
  isIdea: boolean;
  topic: TopicDraft;
  onChange: (changes: Partial<TopicDraft>) => void;
  pictures: TopicPicture[];
  isPublishing: boolean;
  /** Left out once the topic is on its way, which nothing can stop. */
  onCancel?: () => void;
  onPublish: (topic: FinishedTopic) => unknown;
  onClose: () => void;
};

/** The last look at a topic: its title, its text and its category can still be changed. */
export const TopicPreviewSheet = ({
  isVisible,
  isIdea,
  topic,
  onChange,
  pictures,
  isPublishing,
  onCancel,
  onPublish,
  onClose,
}: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const toast = useToast();
  const paddingBottom = useSheetBottomPadding();
  const categories = useTopicCategories();
  const [isChoosing, setChoosing] = useState(false);
  const { mutate: ask, isPending: isAsking, reset: stopAsking } = useMutation({ mutationFn: apiGenerateTopicTitle });
  const { text, suggestion } = topic;
  const suggest = useSheetSettledTask(isVisible, () => {
    // one that was taken out makes room
    if (topic.title === '') onChange({ title: undefined });
    const isComplete = topic.title && (isIdea || topic.categoryId);
    if (isComplete || suggestion || isAsking) return;
    ask(text, {
      onSuccess: (reply) => {
        if (reply.title) onChange({ suggestion: { text, ...reply, categoryId: reply.categoryId ?? DISCUSSION } });
      },
    });
  });

  const title = topic.title ?? suggestion?.title ?? '';
  const categoryId = isIdea ? ANALYSIS : (topic.categoryId ?? suggestion?.categoryId ?? 0);
  const category = categories.find(({ id }) => id === categoryId);

  const publish = () => {
    const finished = { title, text, categoryId: isIdea ? ANALYSIS : (category?.id ?? 0) };
    const problem = findTopicProblem(finished, pictures.length);
    return problem ? toast({ type: 'fail', message: problem }) : onPublish(finished);
  };

  return (
    <SheetModal
      isVisible={isVisible}
      holdsText
      snapPoints={['80%']}
      enableDynamicSizing={false}
      onChange={suggest}
      onDismiss={() => {
        // the text may be another one when it opens again
        stopAsking();
        onClose();
      }}
    >
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        contentContainerStyle={styles.content}
      >
        <SheetHeader title={composerTexts.preview} />
        <Field label={composerTexts.title}>
          <AutoHeightInput
            accessibilityLabel={composerTexts.title}
            value={title}
            onTextChange={(typed) => onChange({ title: typed })}
            minHeight={70}
          />
        </Field>
        <Field label={composerTexts.text}>
          <AutoHeightInput
            accessibilityLabel={composerTexts.text}
            value={text}
            onTextChange={(typed) => onChange({ text: typed })}
            minHeight={160}
            minCharacter={SHORTEST_TEXT}
          />
        </Field>
        <Field label={composerTexts.category}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={composerTexts.category}
            aria-valuetext={category?.title}
            disabled={isIdea}
            onPress={() => setChoosing(true)}
            style={[styles.category, direction.row, { borderColor: color.COLOR_BORDER_200 }]}
          >
            {isAsking && !category ? (
              <LogoLoader size={20} />
            ) : (
              <Text style={{ color: color.COLOR_TEXT_500 }}>{category?.title ?? (isIdea && value.analysis_topic)}</Text>
            )}
            {!isIdea && <Icons.Down width={18} height={18} stroke={color.COLOR_TEXT_200} />}
          </Pressable>
        </Field>
        <PictureStrip pictures={pictures} />
      </BottomSheetScrollView>
      {isPublishing && pictures.some(({ state }) => state !== 'uploaded') && (
        <LiveText size={12} style={[styles.waiting, { color: color.COLOR_TEXT_300 }]}>
          {composerTexts.waitingForPictures}
        </LiveText>
      )}
      <View style={[styles.buttons, direction.row, { paddingBottom, borderTopColor: color.COLOR_BORDER_200 }]}>
        <SheetButton
          title={composerTexts.publish}
          color={color.COLOR_ON_PRIMARY}
          backgroundColor={color.COLOR_PRIMARY}
          fetching={isPublishing || (isAsking && !title)}
          onPress={publish}
          style={styles.button}
        />
        <SheetButton
          title={composerTexts.cancel}
          color={color.COLOR_TEXT_400}
          backgroundColor={color.COLOR_SURFACE_200}
          disabled={!onCancel}
          onPress={onCancel}
          style={styles.button}
        />
      </View>
      <TopicCategorySheet
        isVisible={isChoosing}
        categories={categories}
        selectedId={categoryId}
        onSelect={(id) => onChange({ categoryId: id })}
        onClose={() => setChoosing(false)}
      />
    </SheetModal>
  );
};

const Field = ({ label, children }: { label: string; children: ReactNode }) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={styles.field}>
      <Text size={12} style={[direction.text, { color: color.COLOR_TEXT_300 }]}>
        {label}
      </Text>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  field: { gap: 6 },
  category: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
  waiting: { paddingVertical: 8, textAlign: 'center' },
  buttons: { gap: 8, paddingTop: 12, paddingHorizontal: 20, borderTopWidth: 1 },
  button: { flex: 1 },
});
