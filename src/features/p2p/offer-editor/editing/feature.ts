import type { Feature } from '@/core/store';
import { watchOfferEdit } from './routine';
import { offerEditSlice } from './slice';

/** One editor for all ways of writing an offer: both pages and both forms share it. */
export const offerEditFeature: Feature = {
  slices: [offerEditSlice],
  routines: { offerEdit: watchOfferEdit },
};
