/*
 * Puts the kinds of locked amounts in one currency under each other. Held, fiat, on-chain and gift
 * entries hide themselves when their amount is missing or zero, while rewards and a bonus are
 * drawn whenever they are passed. A kind added to the list needs its place in isEmpty too, which
 * decides on the message for nothing at all.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton, withSimpleLoading } from '@/ui/shared';
import { FiatFrozenBalancesList } from './FiatFrozenBalancesList';
import { FirstTradeBonusFrozenBalance } from './FirstTradeBonusFrozenBalance';
import { HeldBalances } from './HeldBalances';
import { KovraFrozenOnBlockChain } from './KovraFrozenOnBlockChain';
import { ReferralFrozenBalance } from './ReferralFrozenBalance';
import { ReferrerGiveAwayBalance } from './ReferrerGiveAwayBalance';
import type { FrozenBalances } from './records';
import type { useWaitingRewards } from './useWaitingRewards';

interface Props extends ReturnType<typeof useWaitingRewards> {
  currency: string;
  frozenBalances?: FrozenBalances;
}

/** First the user's own money, then what is promised. */
export const FrozenList = withSimpleLoading(
  function FrozenList({ currency, frozenBalances = {}, rewards, bonus }: Props) {
    const { coin_balances: coins, giveAwayOperations: gift, fiat_currency: money } = frozenBalances;
    return (
      <View>
        <HeldBalances currency={currency} held={coins?.held} />
        {money && <FiatFrozenBalancesList frozenBalances={frozenBalances} fiatCurrency={money} />}
        <KovraFrozenOnBlockChain amount={coins?.locked_on_blockchain} />
        <ReferrerGiveAwayBalance currency={currency} amount={gift?.amount} referredCount={gift?.referred_count} />
        {rewards.map(reward => (
          <ReferralFrozenBalance key={reward.role} currency={currency} {...reward} />
        ))}
        {bonus && <FirstTradeBonusFrozenBalance {...bonus} />}
      </View>
    );
  },
  {
    skeleton: <Skeleton rows={3} />,
    whenEmpty: props =>
      isEmpty(props) && (
        <Card>
          <EmptyBox title={translate('frozen_none')} />
        </Card>
      ),
    isPage: true,
  },
);

/**
 * Has to agree with what the entries show, or the page would stay blank or say "none" beside a
 * locked sum. One amount above zero is enough: held amounts of 0 and 0.5 make it false. Missing
 * amounts turn into NaN and don't count.
 */
function isEmpty({ frozenBalances = {}, rewards, bonus }: Props) {
  const { coin_balances: coins, giveAwayOperations: gift, fiat_frozen_balances: money } = frozenBalances;
  // A gift with no friends left to verify counts as 0, since its entry hides whatever the amount.
  const amounts = [
    coins?.locked_on_blockchain,
    gift?.referred_count === 0 ? 0 : gift?.amount,
    money?.pending_withdrawal_amount,
    money?.locked_fiat_deposit_amount,
    ...(coins?.held ?? []).map(({ amount }) => amount),
  ];
  return !bonus && rewards.length === 0 && !amounts.some(amount => Number(amount) > 0);
}
