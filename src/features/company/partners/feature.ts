/*
 * Bundles the partners' slice with the routine that serves it.
 */
import type { Feature } from '@/core/store';
import { watchPartners } from './routine';
import { partnersSlice } from './slice';

export const partnersFeature: Feature = { slices: [partnersSlice], routines: { watchPartners } };
