/*
 * Puts one message of the list together: header, text, toolbar and the preview of its thread. The
 * whole message goes down to the toolbar and the preview, while answering and the menu go out
 * through `useRowActions`.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { WrittenText } from '@/ui/text/WrittenText';

import type { ChatMessage } from '../models';
import { useRowActions } from '../rowActions';
import { ChatItemHeader } from './ChatItemHeader';
import { ChatItemToolbar } from './ChatItemToolbar';
import { ThreadPreview } from './ThreadPreview';

/**
 * Also sets how far the body is indented: 32 plus the header's gap of 8 puts the text 40 in, in
 * line with the name.
 */
const PORTRAIT = 32;

/** A message with its reactions and the thread under it. */
export const ChatMessageItem = ({ message }: { message: ChatMessage }) => {
  const { color } = useTheme();
  const { answer, openMenu } = useRowActions();
  // A `channelId` of 0 hides the toolbar, and a missing thread or a count of 0 hides the preview.
  // The ternaries matter: with `&&` a 0 would itself be rendered, outside a text.
  const { id, author, createdAt, coinId, text, channelId, thread } = message;
  return (
    <View style={[styles.row, { borderBottomColor: color.COLOR_BORDER_200 }]}>
      <ChatItemHeader
        author={author}
        createdAt={createdAt}
        coinId={coinId}
        size={PORTRAIT}
        onPressOptions={() => openMenu({ messageId: id, author })}
      />
      <View style={styles.body}>
        <WrittenText size={14} farsiNum style={[styles.text, { color: color.COLOR_TEXT_400 }]}>
          {text}
        </WrittenText>
        {channelId ? <ChatItemToolbar message={message} onAnswer={() => answer(message)} /> : null}
        {thread?.replyCount ? <ThreadPreview message={message} thread={thread} /> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { gap: 4, paddingTop: 14, paddingBottom: 8, borderBottomWidth: StyleSheet.hairlineWidth },
  body: { gap: 4, marginRight: PORTRAIT + 8 },
  text: { lineHeight: 25 },
});
