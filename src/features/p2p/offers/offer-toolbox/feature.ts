import type { Feature } from '@/core/store';
import { watchOfferToolbox } from './routine';

/** Own offers stand among all others, but nobody changes one before the first screen is there. */
export const offerToolboxFeature: Feature = { routines: { watchOfferToolbox } };
