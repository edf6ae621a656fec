import type { Feature } from '@/core/store';
import { priceReloaderSlice, watchPriceReloader } from './priceReloader';

export const offerPriceFeature: Feature = {
  slices: [priceReloaderSlice],
  routines: { watchPriceReloader },
};
