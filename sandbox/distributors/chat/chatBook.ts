/*
 * Derives conversation rows from the messages that `tradeChats` holds, and keeps none of its own.
 * What it does keep is how far each reader has read and how long each friend has been away. A row
 * is computed afresh for one reader and one friend whenever the list is asked for or a message
 * arrives. Both maps are open to change from outside, through `markAsRead` and `awayFor`.
 */
import { type Conversation, OPERATOR } from '@/features/distributors/chat/records';
import type { TradeMessage } from '@/features/p2p/trade-room/records';
import { inLanguage, said } from '../../core/languages';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { tradeChats } from '../../p2p/trades/chats';

const MINUTE = 60_000;

/**
 * Cuts after 60 UTF-16 units and adds the ellipsis, so 61 at most. Callers pick one language
 * first, since a cut through a text holding both would damage it.
 */
const shortened = (text: string) => (text.length > 60 ? `${text.slice(0, 60)}…` : text);

/** With whom each distributor writes, and what they have read of it. */
export const distributorChats = service(sandbox => {
  const { clock, rooms, users } = sandbox;
  const chats = tradeChats(sandbox);
  const operator = users.add({ username: OPERATOR, email: 'distributors@vantorix.example', country_code: 'gb' }, true);
  /** The newest message that somebody has read of somebody else. */
  const read = new Map<string, number>();
  /** For so many minutes nobody has seen them, unless they write. */
  const awayFor = new Map<SandboxUser, number>();

  const isMember = (user: SandboxUser) => user === operator || user.record.mlm_enabled === true;
  const newestOf = (messages: TradeMessage[], author: SandboxUser) =>
    messages.findLast(({ user_id }) => user_id === author.id);

  function lastOnline(friend: SandboxUser, messages: TradeMessage[]) {
    const away = awayFor.get(friend) ?? Number.POSITIVE_INFINITY;
    // The later of two moments wins. A friend away for 7 minutes who wrote 50 minutes ago was seen
    // 7 minutes ago; had they written 1 minute ago, that would count. Without an entry in
    // `awayFor` the first moment is -Infinity, and a date that can't be parsed counts as 0, so
    // somebody with neither yields null.
    const seen = Math.max(clock.now() - away * MINUTE, Date.parse(newestOf(messages, friend)?.created_at ?? '') || 0);
    return seen > 0 ? new Date(seen).toISOString() : null;
  }

  function between(reader: SandboxUser, friend: SandboxUser): Conversation | undefined {
    const messages = chats.ofUsers(reader, friend);
    const last = messages.at(-1);
    if (!last) return;
    const text = last.content ?? said('Picture', 'Ảnh');
    // `unread` compares message ids, so it relies on ids growing with time. Only the friend's
    // messages count: the reader's own never make a row unread.
    return {
      id: friend.id,
      friend_name: friend.record.username,
      friend_last_online_all: lastOnline(friend, messages),
      friend_last_online_type: (awayFor.get(friend) ?? 0) > 24 * 60 ? 'mobile' : 'web',
      unread: (newestOf(messages, friend)?.id ?? 0) > (read.get(`${reader.id} ${friend.id}`) ?? 0),
      shortened_last_message: said(shortened(inLanguage(text, 'en')), shortened(inLanguage(text, 'vi'))),
      new_message_at_timestamp: last.created_at_timestamp,
    };
  }

  const markAsRead = (reader: SandboxUser, friend: SandboxUser) =>
    void read.set(`${reader.id} ${friend.id}`, newestOf(chats.ofUsers(reader, friend), friend)?.id ?? 0);

  // Whoever writes has thereby read what came before. This is marked first, so that the row sent
  // to the author is already read. Each side gets its own row, because friend and unread state
  // differ between them.
  chats.onUserMessage((author, receiver) => {
    if (!isMember(author) || !isMember(receiver)) return;
    markAsRead(author, receiver);
    for (const [one, other] of [[author, receiver] as const, [receiver, author] as const])
      rooms.send(`${one.id}:conversations`, 'new-message', between(one, other) ?? {});
  });

  return {
    operator,
    awayFor,
    markAsRead,
    // `between` gives undefined for two users without messages, and the empty array makes
    // `flatMap` drop that pair.
    of: (reader: SandboxUser) =>
      users
        .all()
        .filter(user => user !== reader && isMember(user))
        .flatMap(friend => between(reader, friend) ?? [])
        .sort((a, b) => b.new_message_at_timestamp - a.new_message_at_timestamp),
  };
});
