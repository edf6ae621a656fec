import type { Conversation } from './records';

/** What Linh and minhanh write to each other. */
export const conversation = (facts: Partial<Conversation> = {}): Conversation => ({
  id: 1,
  friend_name: 'minhanh',
  friend_last_online_all: null,
  unread: false,
  shortened_last_message: 'See you on Monday!',
  new_message_at_timestamp: 1_772_000_000,
  ...facts,
});
