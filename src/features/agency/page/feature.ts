/*
 * Bundles the page's slice and its watching routine for the store.
 */
import type { Feature } from '@/core/store';
import { watchFiatAgency } from './routine';
import { fiatAgency } from './slice';

export const fiatAgencyFeature: Feature = { slices: [fiatAgency], routines: { watchFiatAgency } };
