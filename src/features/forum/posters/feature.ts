/*
 * Joins the posters' state with the routines that load them and count presses on them.
 */
import type { Feature } from '@/core/store';
import { watchClickStatistics } from '../click-statistics';
import { watchPostPoster } from './routine';
import { postPosterSlice } from './slice';

export const postPosterFeature: Feature = {
  slices: [postPosterSlice],
  routines: { watchPostPoster, watchClickStatistics },
};
