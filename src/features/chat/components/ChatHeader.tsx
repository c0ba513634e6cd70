/*
 * Chooses what stands above the messages from the type of the chat and its channel; some chats get
 * nothing.
 */
import { ChatVote } from '../channelVote/ChatVote';
import type { ChatEntity, ChatType } from '../entity';
import { CoinSummaryCard } from '../summaries/components/CoinSummaryCard';
import { ExchangeSummaryCard } from '../summaries/components/ExchangeSummaryCard';

type Props = { entity: ChatEntity; type: ChatType };

/** Above the messages: what they say in short or, in the general chat, the vote for a coin's own. */
export const ChatHeader = ({ entity, type }: Props) => {
  const { channel, name, symbol = '', tags = [] } = entity;
  if (!entity.id) return null;
  // Comes before the summaries, so a channel with a poll shows no summary, and an exchange with
  // one shows nothing.
  if (channel.show_poll) return type === 'market' ? <ChatVote coin={entity} /> : null;
  const channelId = channel.channel_id;
  // The key makes React build a new card for another channel, so no state carries over.
  if (type === 'exchange') return <ExchangeSummaryCard key={channelId} channelId={channelId} exchangeName={name} />;
  if (type !== 'market') return null;
  const isStablecoin = tags.some(({ slug }) => slug === 'stablecoin');
  return (
    <CoinSummaryCard
      key={channelId}
      channelId={channelId}
      coinName={name}
      coinSymbol={symbol}
      isStablecoin={isStablecoin}
    />
  );
};
