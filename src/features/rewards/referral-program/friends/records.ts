import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** Somebody whom the user has invited (1), or whom such a friend has invited (2). */
export interface ReferredFriend {
  username: string;
  tier: 1 | 2;
  joined_at_timestamp: number;
  coin_currency: string;
  /** What they have brought. */
  earned_amount: Amount;
  /** What they still bring, once they have traded enough: promised in a campaign that may be over by now. */
  waiting_amount?: Amount;
}

export interface FriendsPage {
  friends_and_earning: ReferredFriend[];
  meta: PagingMeta;
}
