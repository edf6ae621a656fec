/*
 * Connects each campaign's slice and actions with the box that shows it. The id read from the
 * store goes into useLiveCampaign, and what that loads or hears comes back through the same slice.
 */
import { useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import * as bigTrade from './bigTrade';
import { CashbackCampaignBox } from './CashbackCampaignBox';
import { useLiveCampaign } from './useLiveCampaign';
import * as welcome from './welcome';

/** The campaigns that hold for the user now. */
export const CashbackCampaigns = () => (
  <>
    <BigTradeCampaign />
    {useIsLoggedIn() && <WelcomeCampaign />}
  </>
);

function BigTradeCampaign() {
  const { campaign } = useSelector(bigTrade.campaignCashbackCampaign.select);
  useLiveCampaign({ load: bigTrade.loadCampaign, update: bigTrade.campaignUpdate }, campaign?.id);
  return <CashbackCampaignBox campaign={campaign} />;
}

/**
 * Mounted for a logged-in user alone, so a visitor's page doesn't ask for this campaign.
 */
function WelcomeCampaign() {
  const { campaign } = useSelector(welcome.campaignRovuzeCashbackCampaign.select);
  useLiveCampaign({ load: welcome.loadCampaign, update: welcome.updateCampaign }, campaign?.id);
  return <CashbackCampaignBox campaign={campaign} />;
}
