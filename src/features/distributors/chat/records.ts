import type { PagingMeta } from '@/core/location/records';

/** The operator's own account. Every distributor can write to it. */
export const OPERATOR = 'distributor';

/** What a distributor and another one write to each other, as the list shows it. */
export interface Conversation {
  id: number;
  friend_name: string;
  /** In ISO 8601; nothing when they have never been here. */
  friend_last_online_all?: string | null;
  friend_last_online_type?: string;
  unread: boolean;
  shortened_last_message: string;
  new_message_at_timestamp: number;
}

export interface ConversationsPage {
  conversations: Conversation[];
  meta: PagingMeta;
}

export interface FoundDistributor {
  username: string;
}
