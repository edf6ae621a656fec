/** The page that publishes a new offer. */

import type { Feature } from '@/core/store';
import type { PageModule } from '@/navigation';
import { watchOffersCreateProceed } from './routine';

export { OfferCreateProceed as default } from './OfferCreateProceed';
export { watchOffersCreateProceed };

/**
 * Holds the routine alone: the slice of the prepared offer, which the routine reads, comes with a
 * feature of its own.
 */
export const features: Feature[] = [{ routines: { offersCreateProceed: watchOffersCreateProceed } }];
export const words: PageModule['words'] = ['p2pTrading'];
export const scrolls = true;
