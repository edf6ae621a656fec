/*
 * Shows the bonus that a first trade can still bring as a locked entry, with a link to its guide.
 * The amount is a maximum, so it is worded as "up to" instead of as an exact sum.
 */
import { translate } from '@/i18n';
import { Link } from '@/ui/kit/Link';
import { rewardText } from '../referral-program';
import { FirstTradeBonusGuide, useFirstTradeBonusGuide } from '../reward-guides';
import type { FirstTradeBonusCampaign } from '../reward-guides/first-trade-bonus/records';
import { FrozenEntry } from './FrozenEntry';

/** The bonus for a first trade, which has not been made yet. */
export function FirstTradeBonusFrozenBalance({ max_bonus_amount, coin_currency }: FirstTradeBonusCampaign) {
  // Opens the guide that is rendered next to the link below.
  const { showFirstTradeBonusGuide } = useFirstTradeBonusGuide();
  return (
    <FrozenEntry
      testID="frozen-first-trade-bonus"
      amount={translate('first_trade_bonus_up_to', { amount: rewardText(max_bonus_amount, coin_currency) })}
      why={translate('coin_amount_locked_profit_share', { coinCurrency: coin_currency })}
    >
      <Link onPress={showFirstTradeBonusGuide}>{translate('learn_more')}</Link>
      <FirstTradeBonusGuide />
    </FrozenEntry>
  );
}
