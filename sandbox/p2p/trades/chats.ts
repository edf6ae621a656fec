import type { TradeMessage } from '@/p2p/trade-room/records';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import type { Trade } from './tradeBook';

type Content = Pick<
  Partial<TradeMessage>,
  'content' | 'attachment' | 'attachment_full_url' | 'attachment_thumb_url' | 'maker_auto_reply_message'
>;

/** What people write to each other, within a trade or outside of any. */
export interface Chats {
  ofTrade(trade: Trade): TradeMessage[];
  ofUsers(one: SandboxUser, other: SandboxUser): TradeMessage[];
  /** Reaches both of the trade. Without an author the exchange itself speaks. */
  writeInTrade(trade: Trade, author: SandboxUser | undefined, content: Content): TradeMessage;
  writeTo(author: SandboxUser, receiver: SandboxUser, content: Content): TradeMessage;
  onTradeMessage(listener: (trade: Trade, message: TradeMessage) => void): void;
}

export const tradeChats = service(({ clock, rooms }): Chats => {
  const threads = new Map<string, TradeMessage[]>();
  const listeners: ((trade: Trade, message: TradeMessage) => void)[] = [];
  let lastId = 0;

  const threadOf = (key: string) => {
    const thread = threads.get(key) ?? [];
    threads.set(key, thread);
    return thread;
  };
  const between = (one: SandboxUser, other: SandboxUser) => threadOf([one.id, other.id].sort().join(' and '));
  const write = (thread: TradeMessage[], author: SandboxUser | undefined, content: Content) => {
    lastId += 1;
    const message: TradeMessage = {
      id: lastId,
      user_id: author?.id ?? 0,
      sender_name: author?.record.username ?? 'Vantorix',
      is_moderator: !author,
      created_at: new Date(clock.now()).toISOString(),
      created_at_timestamp: clock.seconds(),
      ...content,
    };
    thread.push(message);
    return message;
  };

  return {
    ofTrade: ({ ref }) => threadOf(ref),
    ofUsers: between,
    writeInTrade(trade, author, content) {
      const message = write(threadOf(trade.ref), author, content);
      message.trade_ref = trade.ref;
      for (const { id } of [trade.buyer, trade.seller])
        rooms.send(`${id}:trade_messages_${trade.ref}`, 'created', message);
      for (const listener of listeners) listener(trade, message);
      return message;
    },
    writeTo(author, receiver, content) {
      const message = write(between(author, receiver), author, content);
      rooms.send(`${author.id}:live_chat_${receiver.record.username}`, 'created', message);
      rooms.send(`${receiver.id}:live_chat_${author.record.username}`, 'created', message);
      return message;
    },
    onTradeMessage: listener => void listeners.push(listener),
  };
});
