/*
 * Joins the two series slices with the routines that load what they hold.
 */
import type { Feature } from '@/core/store';
import { watchPostSeriesList, watchSeriesDetails } from './routine';
import { postSeriesListSlice, seriesDetailsSlice } from './slices';

export const postSeriesFeature: Feature = {
  slices: [postSeriesListSlice, seriesDetailsSlice],
  routines: { watchPostSeriesList, watchSeriesDetails },
};
