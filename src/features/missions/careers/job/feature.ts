/*
 * Joins the slice of the single job with the routine that serves it.
 */
import type { Feature } from '@/core/store';
import { watchJobItemDetail } from '../routine';
import { jobItemDetailSlice } from './slice';

export const jobItemDetailFeature: Feature = { slices: [jobItemDetailSlice], routines: { watchJobItemDetail } };
