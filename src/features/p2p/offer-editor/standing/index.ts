/** What others will pay or get for an offer that is being written, and where it will stand among today's offers. */
import type { Feature } from '@/core/store';
import { watchOfferStanding } from './routine';
import { offerStandingSlice } from './slice';

export { FarFromMarket } from './FarFromMarket';
export { LossConsent, useLossToMarket } from './LossConsent';
export { MarketPreview } from './MarketPreview';
export { OfferPlace } from './OfferPlace';
export { useMarketPrice } from './useMarketPrice';

export const offerStandingFeature: Feature = { slices: [offerStandingSlice], routines: { watchOfferStanding } };
