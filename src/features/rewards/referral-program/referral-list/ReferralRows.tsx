/*
 * Turns the loaded friends into cards, each with its amount, the volume traded so far and the
 * matching ActionStatus. The component is wrapped in withLoading, and tells a list not yet loaded
 * from an empty one by its meta.
 */
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { FriendCard, FriendRows } from '../FriendRow';
import type { CoinGiveAwayByStageOperation } from '../records';
import { rewardText } from '../rewardText';
import { ActionStatus } from './ActionStatus';

interface Props extends LoadedList {
  referrals: CoinGiveAwayByStageOperation[];
}

/**
 * A reward of "5" in "usdt" reads "5 USDT" for a processed friend, is worded as waiting for a
 * pending one, and is left out for an expired one.
 */
function amountOf({ status, reward_amount, coin_currency }: CoinGiveAwayByStageOperation) {
  const amount = rewardText(reward_amount, coin_currency);
  if (status === 'pending') return translate('referral_amount_waiting', { amount });
  return status === 'expired' ? undefined : amount;
}

export const ReferralRows = withLoading({ displayWhileLoading: true })(({ referrals, meta }: Props) => {
  // The slice begins with an empty meta and returns to it at each change of tab.
  if (meta?.total_pages === undefined) return null; // nobody knows yet
  if (referrals.length === 0) return <EmptyBox title={translate('referral_no_friends_here')} />;
  return (
    <FriendRows testID="campaign-referrals">
      {referrals.map(referral => (
        <FriendCard
          key={referral.id}
          username={referral.username}
          joinedAt={referral.created_at_timestamp}
          amount={amountOf(referral)}
          isEarned={referral.status === 'processed'}
          note={translate('referral_traded', { amount: rewardText(referral.trade_volume_in_usdt, 'usdt') })}
          action={<ActionStatus {...referral} />}
        />
      ))}
    </FriendRows>
  );
});
