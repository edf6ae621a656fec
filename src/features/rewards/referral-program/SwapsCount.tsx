import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { ReferralProgramCampaign } from './records';

/** Beside a condition that speaks of buying and selling for money: some campaigns also count swaps, if not of every pair. */
export const SwapsCount = ({ campaign }: { campaign: ReferralProgramCampaign }) =>
  !campaign.applicable_for_on_off_ramp_only && <VText color="text600">{translate('referral_swaps_count')}</VText>;
