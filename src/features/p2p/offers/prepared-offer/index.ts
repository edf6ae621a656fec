/** The offer that somebody is about to publish: kept from the form to the page that publishes it. */
import type { Feature } from '@/core/store';
import { watchOfferPreparator } from './routine';
import { offerPreparatorSlice } from './slice';

export { offerPreparatorSlice, watchOfferPreparator };

/** In the store from the start: what it holds has to outlive the way through the login. */
export const offerPreparatorFeature: Feature = {
  slices: [offerPreparatorSlice],
  routines: { watchOfferPreparator },
};
