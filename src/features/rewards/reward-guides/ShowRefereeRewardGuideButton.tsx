/*
 * Offers the referee a button that opens their reward guide. The guide's code is fetched when it
 * is first wanted, and the store then decides whether it is visible.
 */
import { useState } from 'react';
import { sendEventLog } from '@/core/analytics';
import { loadWords, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { later } from '@/ui/shared/later';
import { useReferralRewardGuide } from './useReferralRewardGuide';

/**
 * The words for verification load along with the component, so its steps aren't drawn before their
 * texts are there.
 */
const Guide = later(async () => {
  const [{ ReferralRewardGuide }] = await Promise.all([import('./ReferralRewardGuide'), loadWords('verification')]);
  return ReferralRewardGuide;
}, null);

/** For whoever was invited: what is left to do for the reward. */
export function ShowRefereeRewardGuideButton() {
  const { showReferralRewardGuide } = useReferralRewardGuide();
  // Stays true after the first press: later ones reopen the mounted guide through the store.
  const [wasAsked, setAsked] = useState(false);
  const show = () => {
    setAsked(true);
    showReferralRewardGuide('referee');
    sendEventLog('open_new_referral_program_referee_guide_popup');
  };
  return (
    <>
      <Button testID="show-referee-reward-guide-button" title={translate('grab_your_reward')} onPress={show} />
      {wasAsked && <Guide userRole="referee" />}
    </>
  );
}
