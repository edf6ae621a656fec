/*
 * Keeps conversations in one store of threads, under a trade's ref or under a key made from two
 * users' ids. Each write first puts the message into its thread, then sends it to a room of each
 * of the two people, and then calls the listeners registered for that kind of conversation. Other
 * code reacts to messages through these listeners, such as the played traders who answer.
 */
import type { TradeMessage } from '@/features/p2p/trade-room/records';
import { service } from '../../core/service';
import { type Content, makeThreads } from '../../core/threads';
import type { SandboxUser } from '../../core/users';
import type { Trade } from './tradeBook';

/** What people write to each other, within a trade or outside of any. */
export interface Chats {
  ofTrade(trade: Trade): TradeMessage[];
  ofUsers(one: SandboxUser, other: SandboxUser): TradeMessage[];
  /** Reaches both of the trade. Without an author the exchange itself speaks. */
  writeInTrade(trade: Trade, author: SandboxUser | undefined, content: Content): TradeMessage;
  /** `at` is given for what was written before the exchange opened. */
  writeTo(author: SandboxUser, receiver: SandboxUser, content: Content, at?: number): TradeMessage;
  onTradeMessage(listener: (trade: Trade, message: TradeMessage) => void): void;
  onUserMessage(listener: (author: SandboxUser, receiver: SandboxUser) => void): void;
}

export const tradeChats = service(({ clock, rooms }): Chats => {
  const threads = makeThreads(clock);
  const tradeListeners: ((trade: Trade, message: TradeMessage) => void)[] = [];
  const userListeners: ((author: SandboxUser, receiver: SandboxUser) => void)[] = [];
  // Sorting makes the key the same whoever writes or reads: ids 7 and 12 give "12 and 7" in both
  // orders, since sort() compares them as text.
  const between = (one: SandboxUser, other: SandboxUser) => [one.id, other.id].sort().join(' and ');

  return {
    ofTrade: ({ ref }) => threads.of(ref),
    ofUsers: (one, other) => threads.of(between(one, other)),
    writeInTrade(trade, author, content) {
      const message = threads.write(trade.ref, author, content);
      // Set before the sends, because the rooms and the listeners get this same object.
      message.trade_ref = trade.ref;
      for (const { id } of [trade.buyer, trade.seller])
        rooms.send(`${id}:trade_messages_${trade.ref}`, 'created', message);
      for (const listener of tradeListeners) listener(trade, message);
      return message;
    },
    writeTo(author, receiver, content, at) {
      const message = threads.write(between(author, receiver), author, content, at);
      // A room is named after its reader's id and the other's username, so the two sends differ in
      // both.
      rooms.send(`${author.id}:live_chat_${receiver.record.username}`, 'created', message);
      rooms.send(`${receiver.id}:live_chat_${author.record.username}`, 'created', message);
      for (const listener of userListeners) listener(author, receiver);
      return message;
    },
    onTradeMessage: listener => void tradeListeners.push(listener),
    onUserMessage: listener => void userListeners.push(listener),
  };
});
