/*
 * Draws the coloured box under a message that has a thread. While no replies are loaded it shows
 * the short last reply from the message itself; once the thread's query holds some, it shows those
 * in full. The footer's press either fetches a page through `refetch` or closes the thread through
 * `closeThread`, after which the box falls back to the last reply.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { useQuery } from '@/data/cache/queries';
import { WrittenText } from '@/ui/text/WrittenText';

import type { ChatMessage, ChatThread } from '../models';
import { getThreadQueryOptions } from '../queries';
import { useRowActions } from '../rowActions';
import { getThreadFooter } from '../threadFooter';
import { ChatItemHeader } from './ChatItemHeader';
import { ChatItemToolbar } from './ChatItemToolbar';
import { ThreadsFooter } from './ThreadsFooter';

/**
 * Smaller than the picture of the message above, which sets replies apart.
 */
const PORTRAIT = 26;

/**
 * `replyTo` is the id of the message above; the toolbar needs it to say where the reply stands. No
 * `onAnswer` is passed, so replies have no answer button.
 */
const Reply = ({ reply, replyTo }: { reply: ChatMessage; replyTo: ChatMessage['id'] }) => {
  const { color } = useTheme();
  const { openMenu } = useRowActions();
  const { id, author, createdAt, text } = reply;
  return (
    <View style={[styles.reply, { borderBottomColor: color.COLOR_BORDER_200 }]}>
      <ChatItemHeader
        author={author}
        createdAt={createdAt}
        size={PORTRAIT}
        onPressOptions={() => openMenu({ messageId: id, author })}
      />
      <WrittenText size={13} farsiNum style={[styles.text, { color: color.COLOR_TEXT_400 }]}>
        {text}
      </WrittenText>
      <ChatItemToolbar message={reply} replyTo={replyTo} />
    </View>
  );
};

/**
 * The caller checks that there is a last reply, so the type rules out its absence.
 */
type LastReplyProps = { reply: NonNullable<ChatThread['lastReply']>; participants: ChatThread['participants'] };

/**
 * A short form of at most three lines and without a toolbar, since a thread's summary carries no
 * reactions. Its id may be missing, and then the options button does nothing.
 */
const LastReply = ({ reply: { id, author, createdAt, text }, participants }: LastReplyProps) => {
  const { color } = useTheme();
  const { openMenu } = useRowActions();
  return (
    <>
      <ChatItemHeader
        author={author}
        createdAt={createdAt}
        size={PORTRAIT}
        participants={participants}
        onPressOptions={() => id !== undefined && openMenu({ messageId: id, author })}
      />
      <WrittenText size={13} farsiNum numberOfLines={3} style={[styles.text, { color: color.COLOR_TEXT_300 }]}>
        {text}
      </WrittenText>
    </>
  );
};

type Props = { message: ChatMessage; thread: ChatThread };

/** The latest reply to a message, or the replies themselves once somebody has asked for them. */
export const ThreadPreview = ({ message, thread }: Props) => {
  const { color } = useTheme();
  const { channelId, closeThread } = useRowActions();
  // The same query serves the first page and older ones: a refetch adds to the replies that are
  // held.
  const { data, isFetching, refetch } = useQuery(
    getThreadQueryOptions({ channelId, messageId: message.id, threadId: thread.id }),
  );
  const replies = data?.messages ?? [];
  // Before anything is loaded `hasOlder` counts as true, so that the footer can offer the replies.
  const footer = getThreadFooter({
    counted: thread.replyCount,
    loaded: replies.length,
    hasOlder: data?.hasOlder ?? true,
  });
  // whoever has replied may be muted, or their replies gone
  if (!replies.length && !thread.lastReply && !footer) return null;
  // With `cancelRefetch: false` a second press while a page is on its way joins the running
  // request instead of starting another.
  return (
    <View style={[styles.box, { backgroundColor: color.COLOR_PRIMARY_LIGHT }]}>
      {replies.length > 0
        ? replies.map((reply) => <Reply key={reply.id} reply={reply} replyTo={message.id} />)
        : thread.lastReply && <LastReply reply={thread.lastReply} participants={thread.participants} />}
      <ThreadsFooter
        footer={footer}
        isLoading={isFetching}
        onOpen={() => void refetch({ cancelRefetch: false })}
        onClose={() => closeThread(message)}
      />
    </View>
  );
};

/**
 * The replies' hairline and margins separate them within the box; the short last reply has
 * neither.
 */
const styles = StyleSheet.create({
  box: { gap: 4, paddingTop: 10, paddingHorizontal: 12, marginTop: 4, marginBottom: 6, borderRadius: 12 },
  reply: { gap: 4, paddingBottom: 4, marginBottom: 6, borderBottomWidth: StyleSheet.hairlineWidth },
  text: { lineHeight: 22 },
});
