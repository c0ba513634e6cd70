import { type NavigationState, StackActions, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import type { CoinDetailModel } from '@/data/coins/coin';
import { CoinEventEmitter } from '@/data/live/events';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';
import { FormerVersionArrived, publishOnce } from '@/data/publishing/publishOnce';
import { usePublication } from '@/data/publishing/usePublication';
import { useCoinContext } from '@/features/coins';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';
import { useNamedMessage } from '@/ui/toast/useNamedMessage';

import { apiCreateTopic, apiCreateTopicTag } from './api';
import { type FinishedTopic, writeMarkup } from './draft';
import { showCoinTag } from './showCoinTag';
import { composerTexts } from './texts';
import { type KeptPicture, type TopicDraft, topicDraft } from './topicDraft';
import { getTopicPlace } from './topicPlace';

/** The sheet closes first. */
const CLOSING_MS = 500;

/** With all that the preview has settled. */
type TopicToPublish = TopicDraft &
  FinishedTopic & {
    /** Gives its pictures as they are in the forum. */
    waitForPictures: () => Promise<KeptPicture[]>;
  };

type Options = {
  coin: CoinDetailModel;
  /** Of its draft. */
  subject: string;
  change: (next: (draft: TopicDraft) => TopicDraft) => void;
  closePreview: () => void;
};

/** Publishes a topic about the coin, once whatever becomes of the answer, and leaves the page when that is done. */
export const usePublishTopic = ({ coin: openedFor, subject, change, closePreview }: Options) => {
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const toast = useToast();
  const { value } = useTranlator();
  const handleError = useErrorHandler();
  const nameMessage = useNamedMessage();
  const { setCurrentCoin } = useCoinContext();
  const [tagged, setTagged] = useState<CoinDetailModel>();
  const coin = tagged?.id === openedFor.id ? tagged : openedFor;
  const [isDone, setDone] = useState(false);

  useLeaveWhenDone(isDone, () =>
    // the page on which the coin was picked is done with, too
    navigation.dispatch(({ routes }: NavigationState) =>
      StackActions.pop(routes.at(-2)?.name === 'ChooseCoins' ? 2 : 1),
    ),
  );

  /** The coin's tag in the hub, made for its first topic. */
  const getTag = async () => {
    if (coin.topic_tag || !coin.id) return coin.topic_tag;
    const { fa_name: persianName, name, slug, symbol } = coin;
    const tag = await apiCreateTopicTag({ name: persianName || name, slug, symbol });
    if (!tag) return undefined;
    showCoinTag(coin.id, tag);
    const withTag = { ...coin, topic_tag: tag };
    setTagged(withTag);
    // its own page lists what has this tag
    if (navigation.isFocused()) setCurrentCoin(withTag);
    return tag;
  };

  const create = async ({ title, text, categoryId, waitForPictures }: TopicToPublish) => {
    const pictures = await waitForPictures();
    const tag = String((await getTag()) ?? '');
    if (!tag) return undefined;
    return publishOnce({
      place: getTopicPlace(subject, tag),
      words: title,
      text: [title.trim(), categoryId, writeMarkup(text.trim(), pictures)].join('\n'),
      hasVersions: true,
      send: () => apiCreateTopic({ title, raw: writeMarkup(text, pictures), category: categoryId, tags: [tag] }),
    });
  };

  const publication = usePublication({ subject, mutationFn: create });

  /** Lists below this page, the writer's own among them, ask anew when they are seen again. */
  const renewLists = () => {
    for (const lists of ['topics', 'profile'])
      void queryClient.invalidateQueries({ queryKey: ['user', 'public', lists], refetchType: 'none' });
  };

  const publish = async (topic: TopicToPublish) => {
    try {
      const created = await publication.mutateAsync(topic);
      if (!created) {
        toast({ type: 'warning', message: nameMessage(value.new_topic, composerTexts.tryAgain) });
        return;
      }
      // somebody may have written on, on another page about the same
      change((current) => (current.text === topic.text ? topicDraft.read(undefined) : current));
      renewLists();
      closePreview();
      setTimeout(() => {
        toast({ type: 'success', message: nameMessage(value.new_topic, composerTexts.published) });
        CoinEventEmitter.emit('topic:created', { topicCreated: created });
        setDone(true);
      }, CLOSING_MS);
    } catch (failure) {
      const isFormer = failure instanceof FormerVersionArrived;
      if (isFormer) toast({ type: 'warning', message: nameMessage(value.new_topic, composerTexts.formerPublished) });
      else handleError(failure, { subject: value.new_topic, task: 'sent' });
      if (isFormer || failure instanceof UnknownOutcome) renewLists();
      // the way to a new sign-in is offered, and the preview would lie over it
      if (!checkJwtIsExist()) closePreview();
    }
  };

  return {
    publish,
    isPublishing: publication.isPending,
    /** What the page shows from the press on, whatever becomes of its draft. */
    sent: publication.isPending || publication.data ? publication.variables : undefined,
  };
};
