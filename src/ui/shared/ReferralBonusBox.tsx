/*
 * Decides between a campaign's coin and a percentage, from the store, the server's settings and an
 * optional prop. A campaign wins even over a percentage that was passed in.
 */
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts/currencies';
import { multiply } from '@/core/amounts/decimals';
import { useServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import type { ReferralProgramCampaign } from '@/features/rewards/referral-program/records';
import { translate } from '@/i18n';
import { Lozenge } from '../classic/Lozenge';

export interface ReferralBonusBoxProps {
  referralBonusPercentage?: number;
}

type Programme = { referralProgramCampaign: ReferralProgramCampaign | null; isCampaignKnown: boolean } | undefined;
const selectProgramme = (state: RootState) => state.referralProgram as Programme;

/** What an invited friend brings: the coin of the running campaign, else a share of the fees. Nothing until that is known. */
export function ReferralBonusBox({ referralBonusPercentage }: ReferralBonusBoxProps) {
  // The store may lack this part of the state; the empty object then reads as a campaign not yet
  // known.
  const { referralProgramCampaign: campaign, isCampaignKnown } = useSelector(selectProgramme) ?? {};
  const ratio = useServerEnv('referral_bonus_ratio', 0);
  // A ratio of 0.2 gives 20. A passed percentage of 0 counts as absent, and the server's ratio is
  // used.
  const percentage = referralBonusPercentage || multiply(ratio, 100);
  // A percentage from the caller needn't wait; the coin replaces it if a campaign turns up later.
  if (!isCampaignKnown && !referralBonusPercentage) return null;
  if (!campaign && !Number(percentage)) return null; // nothing is given at present
  return (
    <Lozenge special variant="primary">
      {campaign
        ? translate('referral_bonus_in_coin', { coin: displayCurrency(campaign.coin_currency) })
        : translate('referral_bonus_share', { percentage })}
    </Lozenge>
  );
}
