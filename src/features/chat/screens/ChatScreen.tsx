/*
 * Shows the messages of a channel as a paged list under a header, with a composer below and the
 * reaction picker and message menu laid over them. A row receives only its message; what it asks
 * for reaches the screen through RowActionsProvider and becomes state here, such as the picker or
 * the menu target. The list, the reactions and the closing of threads all go by the same channel
 * id and the query cache, so a change made there comes back to the list through
 * useChatMessagesQuery.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { LayoutConstants } from '@/ui/layout/constants';
import { LongList, type LongListRef } from '@/ui/layout/LongList';
import { Skeleton } from '@/ui/loading/Skeleton';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { Empty } from '@/ui/states/Empty';
import { usePagedList } from '@/ui/states/usePagedList';

import { ChatMessageActionsSheet } from '../actions/components/ChatMessageActionsSheet';
import { ChatHeader } from '../components/ChatHeader';
import { ChatItemSkeleton } from '../components/ChatItemSkeleton';
import { ChatComposer } from '../composer/ChatComposer';
import { ChatReplyModal } from '../composer/ChatReplyModal';
import { useChatPost } from '../composer/useChatPost';
import type { ChatEntity, ChatType } from '../entity';
import { ChatMessageItem } from '../messages/components/ChatMessageItem';
import { ReactionOverlay } from '../messages/components/ReactionOverlay';
import { isSameId } from '../messages/history';
import type { ChatMessage } from '../messages/models';
import { closeThreads, getChatMessagesQueryOptions, useChatMessagesQuery } from '../messages/queries';
import { type ChatActionTarget, type RowActions, RowActionsProvider, type TouchPoint } from '../messages/rowActions';
import { type ReactionTarget, useReactToChatMessage } from '../messages/useReactToChatMessage';

/** A new message is drawn by then. */
const SCROLL_DELAY_MS = 500;

const LONGEST_MESSAGE = 1000;

type Props = { entity: ChatEntity; type: ChatType };

/** Of a message whose thread closes: enough to see which one it is. */
const HEAD_HEIGHT = 60;

/**
 * Its hooks run only once ChatScreen has decided that there is a chat to show, so they need no
 * case for a known entity without a channel.
 */
const Chat = ({ entity, type }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const requireSignIn = useRequireSignIn();
  const queryClient = useQueryClient();
  // An id of 0 keeps the messages query disabled, as it is enabled only above 0.
  const channelId = entity.channel.channel_id;
  const list = useRef<LongListRef>(null);
  const [menuTarget, setMenuTarget] = useState<ChatActionTarget>();
  // Target and touch are set and cleared together: the touch tells the overlay where to open, the
  // target which message the chosen emoji is for.
  const [picker, setPicker] = useState<{ target: ReactionTarget; touch: TouchPoint }>();
  const query = useChatMessagesQuery(channelId);
  const toggleReaction = useReactToChatMessage(channelId);

  /** From within its thread, which has closed. */
  const returnTo = ({ id }: Pick<ChatMessage, 'id'>) => {
    // Read from the cache at the moment of the call, so the index fits the messages held now and
    // not those of the render that made this function.
    const held = queryClient.getQueryData(getChatMessagesQueryOptions(channelId).queryKey)?.messages ?? [];
    const index = held.findIndex((message) => isSameId(message.id, id));
    // Describes the top 60 units of the row as the part to bring into view, so a tall message is
    // found by its head and not by its full height.
    const region = { itemOffset: 0, itemLength: HEAD_HEIGHT };
    // The index is -1 when the message is not among those held; the list then stays where it is.
    if (index >= 0) void list.current?.scrollIndexIntoView({ index, ...region, animated: false });
  };

  const { place, post, isPosting, replyTo, setReplyTo } = useChatPost({
    entity,
    type,
    onPosted: (answered) => {
      // An answer leads back to the message it was written to. A new message has none, and as the
      // list runs from newest to oldest, it stands at offset 0.
      if (answered) returnTo(answered);
      else setTimeout(() => void list.current?.scrollToOffset({ offset: 0 }), SCROLL_DELAY_MS);
    },
  });

  const react: RowActions['react'] = (target, emoji) => {
    // Both the rows and the picker react through here, so the check for a signed-in user covers
    // either way.
    if (requireSignIn()) toggleReaction(target, emoji);
  };

  const actions: RowActions = {
    channelId,
    answer: setReplyTo,
    react,
    chooseReaction: (target, touch) => setPicker({ target, touch }),
    openMenu: setMenuTarget,
    closeThread: (message) => {
      // Closing takes the loaded replies away and shortens the row, which could leave the reader
      // far from the message; hence the return to its head.
      closeThreads(queryClient, channelId, message.id);
      returnTo(message);
    },
  };

  // Spread into the list ahead of its own props, so one that is set there wins. The composer
  // stands outside the list and stays in place while messages load, fail or are missing.
  const paging = usePagedList({
    query,
    length: query.messages.length,
    placeholder: <ChatItemSkeleton />,
    placeholderHeight: LayoutConstants.TOPIC_ITEM_HEIGHT_SMALL,
    errorText: value.chat_error_title,
    errorAdvice: value.chat_error_description,
    whenEmpty: (
      <View style={styles.empty}>
        <Empty showIcon title={value.chat_empty_title} description={value.chat_empty_description} />
      </View>
    ),
  });

  // While the entity has no id, a skeleton of the input's height takes the place of the composer,
  // so nothing can be posted. The overlay and the menu are outside the provider and get what they
  // need as props.
  return (
    <View style={[styles.page, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <AboveKeyboard>
        <RowActionsProvider value={actions}>
          <LongList
            {...paging}
            ref={list}
            ListHeaderComponent={<ChatHeader entity={entity} type={type} />}
            data={query.messages}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <ChatMessageItem message={item} />}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          />
        </RowActionsProvider>
        <View style={{ backgroundColor: color.COLOR_SURFACE_100 }}>
          {replyTo && <ChatReplyModal message={replyTo} onClose={() => setReplyTo(undefined)} />}
          <View style={[styles.composer, { borderTopColor: color.COLOR_BORDER_200 }]}>
            {entity.id ? (
              <ChatComposer place={place} onPost={post} isPosting={isPosting} longestText={LONGEST_MESSAGE} />
            ) : (
              <Skeleton height={LayoutConstants.INPUT_HEIGHT} borderRadius={8} style={styles.field} />
            )}
          </View>
        </View>
      </AboveKeyboard>
      <ReactionOverlay
        touch={picker?.touch}
        onClose={() => setPicker(undefined)}
        onChoose={(emoji) => {
          // This only takes effect at the next render: picker in this closure still holds the
          // target for the line below.
          setPicker(undefined);
          if (picker) react(picker.target, emoji);
        }}
      />
      {menuTarget && (
        <ChatMessageActionsSheet channelId={channelId} target={menuTarget} onClose={() => setMenuTarget(undefined)} />
      )}
    </View>
  );
};

/** The chat of a coin, an exchange or a gold platform, as a tab of its page. */
export const ChatScreen = (props: Props) => {
  // An entity with an id but a channel id of 0 gets the empty state. Without an id it still gets
  // the chat, whose query is off at channel 0 and whose composer is a skeleton.
  const { id, channel } = props.entity;
  // not every coin has one
  return id && !channel.channel_id ? <Empty showIcon /> : <Chat {...props} />;
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingInline: 20, paddingBottom: 10 },
  empty: { paddingTop: 40 },
  composer: { borderTopWidth: 1 },
  field: { width: 'auto', marginVertical: 11, marginHorizontal: 20 },
});
