import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { checkJwtIsExist } from '@/core/utils/account';
import type { CoinDetailModel } from '@/data/coins/coin';
import { CoinEventEmitter } from '@/data/live/events';
import { useCoinContext } from '@/features/coins';
import { useAccountErrorHandler } from '@/features/profile';
import { useToast } from '@/ui/toast/toast';

import { apiCreateTopic, apiCreateTopicTag } from './api';
import { type FinishedTopic, writeMarkup } from './draft';
import { composerTexts } from './texts';
import type { TopicPicture } from './useImageUpload';

/** The sheet closes first. */
const CLOSING_MS = 500;

type Options = { coin: CoinDetailModel; closePreview: () => void; onPublished: () => void };

/** Publishes a topic about the coin, and leaves the page when that is done. */
export const usePublishTopic = ({ coin: openedFor, closePreview, onPublished }: Options) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const queryClient = useQueryClient();
  const toast = useToast();
  const handleError = useAccountErrorHandler();
  const { setCurrentCoin } = useCoinContext();
  const [tagged, setTagged] = useState<CoinDetailModel>();
  const coin = tagged?.id === openedFor.id ? tagged : openedFor;
  const [isPublishing, setPublishing] = useState(false);
  const [isDone, setDone] = useState(false);

  // another page may lie over this one
  useEffect(() => {
    if (isDone && isFocused) navigation.goBack();
  }, [isDone, isFocused, navigation]);

  /** The coin's tag in the hub, made for its first topic. */
  const getTag = async () => {
    if (coin.topic_tag || !coin.id) return coin.topic_tag;
    const { fa_name: persianName, name, slug, symbol } = coin;
    const tag = await apiCreateTopicTag({ name: persianName || name, slug, symbol });
    if (!tag) return undefined;
    const withTag = { ...coin, topic_tag: tag };
    setTagged(withTag);
    // its own page lists what has this tag
    if (navigation.isFocused()) setCurrentCoin(withTag);
    return tag;
  };

  const create = async ({ title, text, categoryId }: FinishedTopic, pictures: TopicPicture[]) => {
    const tag = await getTag();
    if (!tag) return undefined;
    const raw = writeMarkup(text, pictures);
    const created = await apiCreateTopic({ title, raw, category: categoryId, tags: [String(tag)] });
    if (created) await queryClient.invalidateQueries({ queryKey: ['user', 'public', 'topics'] }).catch(() => {});
    return created;
  };

  const publish = async (topic: FinishedTopic, pictures: TopicPicture[]) => {
    setPublishing(true);
    try {
      const created = await create(topic, pictures);
      if (!created) {
        toast({ type: 'warning', message: composerTexts.tryAgain });
        setPublishing(false);
        return;
      }
      closePreview();
      setTimeout(() => {
        toast({ type: 'success', message: composerTexts.published });
        CoinEventEmitter.emit('topic:created', { topicCreated: created });
        onPublished();
        setDone(true);
      }, CLOSING_MS);
    } catch (failure) {
      handleError(failure);
      setPublishing(false);
      // the way to a new sign-in is offered, and the preview would lie over it
      if (!checkJwtIsExist()) closePreview();
    }
  };

  return { publish, isPublishing };
};
