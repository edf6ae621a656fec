/*
 * Puts the campaign's banner and results into the common ProgrammeLayout, and adds a background
 * image and a back button on wider screens. Strangers get no results, and the layout then gives
 * the explanation the full width.
 */
import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import { useIsLoggedIn } from '@/core/session';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VImageBackground } from '@/ui/shared/VImageBackground';
import type { ReferralProgramCampaign } from '../records';
import { CampaignOverview } from './CampaignOverview';
import { EarnTogetherBanner } from './EarnTogetherBanner';
import { ProgrammeLayout } from './ProgrammeLayout';

/** Where a campaign runs, each friend brings a reward, and gets one too. */
export function CampaignProgramme({ campaign }: { campaign: ReferralProgramCampaign }) {
  const isLoggedIn = useIsLoggedIn();
  const isWide = useMdScreen();
  // Sent once per mount, not again when the width or the login state changes.
  useEffect(() => sendEventLog('view_new_referral_program'), []);
  const page = (
    <ProgrammeLayout
      testID="referral-campaign"
      hasBack={isWide}
      banner={<EarnTogetherBanner />}
      results={isLoggedIn && <CampaignOverview campaign={campaign} />}
    />
  );
  // Crossing the breakpoint changes the outermost element, so React mounts the layout and all
  // below it anew. State that must outlive this belongs here or in the store.
  if (!isWide) return page;
  return (
    <VImageBackground source="/referral-background.png" resizeMode="stretch">
      {page}
    </VImageBackground>
  );
}
