/*
 * Hands the watcher that refreshes offer prices to the store as a routine.
 */
import type { Feature } from '@/core/store';
import { watchPriceReloader } from './priceReloader';

export const offerPriceFeature: Feature = {
  routines: { watchPriceReloader },
};
