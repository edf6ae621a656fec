/*
 * Sums up what friends have brought when no campaign runs, from the referral account in the store.
 * Results gets the earnings as one line of text, and the counts and waiting rewards as separate
 * facts. A reward event dispatches renewReferralAccountInfo, whereas a reload from Results sends
 * the ordinary fetch.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Fact } from '@/ui/shared/Facts';
import { fetchReferralAccountInfo, renewReferralAccountInfo } from '../actions';
import { DAYS_TO_TRADE } from '../records';
import { rewardText } from '../rewardText';
import { referralProgram } from '../slice';
import { useOnReward } from '../useOnReward';
import { Results } from './Results';

/** What the user's friends have brought where no campaign runs. */
export function ReferralOverview() {
  const dispatch = useDispatch();
  const { referralAccount, error } = useSelector(referralProgram.select);
  useOnReward('usdt', () => void dispatch(renewReferralAccountInfo()));
  // The default covers an account without waiting_rewards, for which no such facts are shown.
  const { referees_count, verified_referees_count, earnings, waiting_rewards = [] } = referralAccount;
  // Amounts in different coins cannot be added up, so they are joined: two earnings read as one
  // amount, a plus sign and the other. An empty list gives an empty string, which is replaced
  // below by zero usdt.
  const earned = earnings?.map(({ coin_currency, amount }) => rewardText(amount, coin_currency)).join(' + ');
  // An error is passed on only while there are no earnings, so a failed renewal does not push
  // aside figures already loaded. An empty earnings array counts as loaded, since it is truthy.
  return (
    <Results
      loaded={earnings}
      error={earnings ? null : error}
      onReload={() => dispatch(fetchReferralAccountInfo.request())}
      earned={earned || rewardText('0', 'usdt')}
    >
      <Fact label={translate('referees_invited')}>{String(referees_count)}</Fact>
      <Fact label={translate('referral_verified')}>{String(verified_referees_count)}</Fact>
      {waiting_rewards.map(({ role, coin_currency, amount }) => (
        <Fact key={role + coin_currency} label={translate(`referral_waiting_${role}`, { days: DAYS_TO_TRADE })}>
          {rewardText(amount, coin_currency)}
        </Fact>
      ))}
    </Results>
  );
}
