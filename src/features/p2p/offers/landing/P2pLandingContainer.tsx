import SiteCountryPolicyPopup from '@/features/account/policy/site-country';
import { QuickTradeContextProvider } from '../best-offers';
import { LandingContainer } from './LandingContainer';

/** The market between people. All parts of the page share one quick trade. */
export const P2pLandingContainer = () => (
  <QuickTradeContextProvider>
    <LandingContainer />
    <SiteCountryPolicyPopup />
  </QuickTradeContextProvider>
);
