/*
 * Bundles slice and routine, which a page must register together.
 */
import type { Feature } from '@/core/store';
import { watchHandbook } from './routine';
import { handbookSlice } from './slice';

export const handbookFeature: Feature = { slices: [handbookSlice], routines: { watchHandbook } };
