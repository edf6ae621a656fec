/*
 * Shows the guide of the current campaign for one role, with the user's present step marked.
 * Visibility is shared through the store and holds the role whose guide is open. When the page
 * loses the front, the sheet closes and its effect calls hide, so the store forgets the guide too.
 */
import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { Stepper } from '@/ui/kit/Stepper';
import {
  selectReferralCampaignSummary,
  selectReferralProgramCampaign,
  selectReferralRewardGuideVisible,
} from '../referral-program';
import type { ReferralProgramCampaign } from '../referral-program/records';
import { getCurrentStep } from './currentStep';
import { GuideSheet } from './GuideSheet';
import type { UserRole } from './records';
import { getStepItems } from './stepItems';
import { useReferralRewardGuide } from './useReferralRewardGuide';

/** How a reward of the country's campaign gets into the wallet, and where the user stands. */
export function ReferralRewardGuide({ userRole }: { userRole: UserRole }) {
  // Without a campaign there are no steps to list, so nothing is drawn.
  const campaign = useSelector(selectReferralProgramCampaign);
  const { hideReferralRewardGuide: hide } = useReferralRewardGuide();
  const isInFront = useContext(FocusedContext); // on the phone the pages below stay drawn
  // The store's value is compared with this guide's role, so a guide for the referrer stays closed
  // while the one for the referee is open.
  const isVisible = useSelector(selectReferralRewardGuideVisible) === userRole && isInFront;
  return campaign ? (
    <GuideSheet isVisible={isVisible} onHide={hide} backDropClosable={false}>
      <Content campaign={campaign} userRole={userRole} onLeave={hide} />
    </GuideSheet>
  ) : null;
}

interface ContentProps {
  campaign: ReferralProgramCampaign;
  userRole: UserRole;
  onLeave(): void;
}

function Content({ campaign, userRole, onLeave }: ContentProps) {
  const campaignSummary = useSelector(selectReferralCampaignSummary);
  // Absent for strangers, whom getCurrentStep treats as level 0.
  const userLevel = useCurrentUser()?.level;
  const { kyc_level: kycLevel, skip_referrer_kyc: skipReferrerKyc } = campaign;
  // For a referee with level 1 where a phone is enough, and no finished trade, this gives 2. The
  // same number goes to the items and to the stepper, which keeps the marked step and its buttons
  // together.
  const currentStep = getCurrentStep({ kycLevel, skipReferrerKyc, userRole, userLevel, campaignSummary });
  const items = getStepItems({ userRole, campaign, campaignSummary, currentStep, onLeave });
  return <Stepper direction="vertical" current={currentStep} items={items} />;
}
