/*
 * Bundles the purchase's slice with the routine that watches its actions.
 */
import type { Feature } from '@/core/store';
import { watchSimplexCreate } from './routine';
import { simplexCreate } from './slice';

export const cardPurchaseFeature: Feature = { slices: [simplexCreate], routines: { watchSimplexCreate } };
