/*
 * Joins the slice of the job list with the routine that watches its page.
 */
import type { Feature } from '@/core/store';
import { watchJobItemsPage } from './routine';
import { jobItemsSlice } from './slice';

export const jobItemsFeature: Feature = { slices: [jobItemsSlice], routines: { watchJobItemsPage } };
