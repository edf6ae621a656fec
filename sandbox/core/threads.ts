/*
 * Keeps the messages of all chats in memory, one list for each name, in the order they were
 * written. `write` numbers a message, fills in its author and time, and adds it to the list that
 * `of` gives.
 */
import type { TradeMessage } from '@/features/p2p/trade-room/records';
import type { Clock } from './clock';
import type { SandboxUser } from './users';

export type Content = Pick<
  Partial<TradeMessage>,
  | 'content'
  | 'is_moderator'
  | 'attachment'
  | 'attachment_full_url'
  | 'attachment_thumb_url'
  | 'maker_auto_reply_message'
>;

/** What people have written, by the name of each chat. */
export function makeThreads(clock: Clock) {
  const threads = new Map<string, TradeMessage[]>();
  let lastId = 0;
  const of = (name: string) => {
    // A name not seen before gets a list that is stored at once. Callers receive that very list,
    // so they see later messages in it, and changing it changes the chat.
    const thread = threads.get(name) ?? [];
    threads.set(name, thread);
    return thread;
  };
  return {
    of,
    /** Without an author the exchange itself speaks. */
    write(name: string, author: SandboxUser | undefined, content: Content, at = clock.now()): TradeMessage {
      lastId += 1;
      // `content` is spread last, so an `is_moderator` in it wins over the one worked out from the
      // author.
      const message: TradeMessage = {
        id: lastId,
        user_id: author?.id ?? 0,
        sender_name: author?.record.username ?? 'Vantorix',
        is_moderator: !author,
        created_at: new Date(at).toISOString(),
        created_at_timestamp: Math.floor(at / 1000),
        ...content,
      };
      of(name).push(message);
      return message;
    },
  };
}
