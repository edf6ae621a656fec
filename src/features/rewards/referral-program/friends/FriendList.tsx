/*
 * Draws the friends whom the user has brought, one card each, with what they earned. An empty list
 * shows a box that says so, but only once `meta` is there.
 */
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { FriendCard, FriendRows } from '../FriendRow';
import { rewardText } from '../rewardText';
import type { ReferredFriend } from './records';

interface Props extends LoadedList {
  /**
   * The username is the key of a card, so it must not occur twice.
   */
  friends: ReferredFriend[];
}

/**
 * A waiting amount takes the place of the earned one: a friend who has both shows only what is
 * waiting.
 */
export const FriendList = withLoading()(({ friends, meta }: Props) => {
  if (!meta) return null; // nobody knows yet
  if (friends.length === 0) return <EmptyBox title={translate('referral_no_friends')} />;
  return (
    <FriendRows testID="referral-friends">
      {friends.map(({ username, joined_at_timestamp, earned_amount, waiting_amount, coin_currency }) => (
        <FriendCard
          key={username}
          username={username}
          joinedAt={joined_at_timestamp}
          amount={
            waiting_amount
              ? translate('referral_amount_waiting', { amount: rewardText(waiting_amount, coin_currency) })
              : rewardText(earned_amount, coin_currency)
          }
        />
      ))}
    </FriendRows>
  );
});
