/*
 * Turns the referral account in the store into the sum earned and two counts of friends, drawn by
 * `Results`.
 */
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import { rewardText } from '../rewardText';
import { selectReferralAccount } from '../slice';
import { Results } from './Results';

/** What the user's friends have brought where no campaign runs. */
export function ReferralOverview() {
  const { referees_count = 0, verified_referees_count = 0, earnings = [] } = useSelector(selectReferralAccount);
  // Each coin keeps its own amount, joined by ` + `, as different coins cannot be summed. An empty
  // list gives an empty text, which is shown as zero USDT instead.
  const earned = earnings.map(({ coin_currency, amount }) => rewardText(amount, coin_currency)).join(' + ');
  return (
    <Results earned={earned || rewardText('0', 'usdt')}>
      <Fact label={translate('referees_invited')}>{String(referees_count)}</Fact>
      <Fact label={translate('referral_verified')}>{String(verified_referees_count)}</Fact>
    </Results>
  );
}
