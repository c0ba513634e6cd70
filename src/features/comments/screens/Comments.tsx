import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ChatComposer, ChatItemSkeleton } from '@/features/chat';
import { useSendVote } from '@/ui/controls/useSendVote';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import type { Routes } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { usePagedList } from '@/ui/states/usePagedList';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { CommentItem } from '../components/CommentItem';
import { HubBanner } from '../components/HubBanner';
import { ReplySheet } from '../components/ReplySheet';
import { ReportSheet } from '../components/ReportSheet';
import type { HubComment } from '../models';
import { changeHeart, getCommentPlace, useCommentsQuery, useCreateCommentMutation } from '../queries';

/** From here on the hub has more than the app shows. */
const MANY = 20;

/** What people say about a topic of the hub, or about something else in the app. */
export const Comments = () => {
  const navigation = useNavigation();
  const requireSignIn = useRequireSignIn();
  const { type, entityOrTopicId } = useRoute<RouteProp<Routes, 'Comments'>>().params;
  const { color } = useTheme();
  const { value } = useTranlator();
  const toast = useToast();
  const handleError = useErrorHandler();
  const thread = { type, entityOrTopicId };
  const query = useCommentsQuery(thread);
  const create = useCreateCommentMutation(thread);
  const vote = useSendVote();
  const [openSheet, setOpenSheet] = useState<{ kind: 'reply' | 'report'; comment: HubComment }>();
  const closeSheet = () => setOpenSheet(undefined);
  const comments = query.data?.pages.flat() ?? [];
  const list = usePagedList({
    query,
    length: comments.length,
    placeholder: <ChatItemSkeleton />,
    placeholderHeight: LayoutConstants.TOPIC_ITEM_HEIGHT_SMALL,
    errorText: value.server_error,
    isOfOneThing: true,
  });

  const post = async (content: string) => {
    if (!entityOrTopicId) return false;
    if (!requireSignIn()) return false;
    try {
      await create.mutateAsync(content);
      toast({ type: 'success', message: 'کامنت شما ثبت شد.' });
      return true;
    } catch (failure) {
      handleError(failure, { subject: 'کامنت شما', task: 'sent' });
      return false;
    }
  };
  const like = ({ id, isLiked, isOwn }: HubComment) => {
    // nobody likes their own words
    if (!isOwn) void vote(() => changeHeart({ id: { thread, id }, former: isLiked, value: !isLiked }));
  };

  return (
    <Container>
      <HeaderBack navigation={navigation} title={value.user_comments} />
      <AboveKeyboard>
        <LongList
          {...list}
          data={comments}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <CommentItem
              comment={item}
              onLike={like}
              onReply={(comment) => setOpenSheet({ kind: 'reply', comment })}
              onReport={(comment) => setOpenSheet({ kind: 'report', comment })}
            />
          )}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingInline: 20 }}
        />
        {type === 'ideas' && comments.length > MANY && <HubBanner topicId={entityOrTopicId} />}
        <View style={[styles.composer, { borderTopColor: color.COLOR_BORDER_200 }]}>
          <ChatComposer
            place={getCommentPlace(thread)}
            onPost={post}
            isPosting={create.isPending}
            placeholder={value.send_comment}
          />
        </View>
      </AboveKeyboard>
      <ReplySheet comment={openSheet?.kind === 'reply' ? openSheet.comment : undefined} onClose={closeSheet} />
      {openSheet?.kind === 'report' && <ReportSheet comment={openSheet.comment} onClose={closeSheet} />}
    </Container>
  );
};

const styles = StyleSheet.create({ composer: { borderTopWidth: 1 } });
