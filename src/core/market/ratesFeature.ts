import type { Feature } from '@/core/store';
import { watchLiveRates } from './liveRates';
import { offerPriceSlice } from './offerPriceSlice';

/** What coins cost now, for every page that shows a price. */
export const ratesFeature: Feature = { slices: [offerPriceSlice], routines: { watchLiveRates } };
