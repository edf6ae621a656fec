/** One offer on its own page: loading it, and blocking its owner. */
import type { Feature } from '@/core/store';
import { watchOfferDetails } from './routine';
import { offerDetailsSlice } from './slice';

export { OfferProfileBlocking } from './OfferProfileBlocking';
export { selectOfferDetails, selectShownOffer } from './slice';
export { offerDetailsSlice, watchOfferDetails };

export const offerDetailsFeature: Feature = { slices: [offerDetailsSlice], routines: { watchOfferDetails } };
