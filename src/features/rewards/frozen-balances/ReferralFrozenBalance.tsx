/*
 * Shows one locked reward of the referral programme. The role runs through all of it: it picks the
 * reason's text, the guide, the test id and the name of the logged event, so a new role needs its
 * place in each.
 */
import { useSelector } from 'react-redux';
import { toUpperCase } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { Link } from '@/ui/kit/Link';
import { selectReferralProgramCampaign } from '../referral-program';
import { DAYS_TO_TRADE } from '../referral-program/records';
import { ReferralRewardGuide, useReferralRewardGuide } from '../reward-guides';
import type { UserRole } from '../reward-guides/records';
import { FrozenEntry } from './FrozenEntry';

interface Props {
  role: UserRole;
  amount: string;
  currency: string;
}

const WHY = {
  referrer: 'coin_amount_locked_reward_as_referrer',
  referee: 'coin_amount_locked_reward_as_refereree',
} as const;

/** A reward that waits for trades: those of friends, or the user's own. */
export function ReferralFrozenBalance({ role, amount, currency }: Props) {
  // Its steps are the guide's; what it has promised stays owed without it.
  const isCampaignRunning = useSelector(selectReferralProgramCampaign) !== null;
  const { showReferralRewardGuide } = useReferralRewardGuide();
  // For a referee this opens the referee's guide and logs
  // open_new_referral_program_referee_guide_popup.
  const learnMore = () => {
    showReferralRewardGuide(role);
    sendEventLog(`open_new_referral_program_${role}_guide_popup`);
  };
  // The amount is shown as it comes, without a check for zero, so whoever builds the rewards has
  // to leave out empty ones.
  return (
    <FrozenEntry
      testID={`frozen-as-${role}`}
      amount={amount}
      why={translate(WHY[role], { coin: toUpperCase(currency), days: DAYS_TO_TRADE })}
    >
      {isCampaignRunning && (
        <>
          <Link onPress={learnMore}>{translate('learn_more')}</Link>
          <ReferralRewardGuide userRole={role} />
        </>
      )}
    </FrozenEntry>
  );
}
