/*
 * Defines the actions for two loads, that of all series and that of one series' posts. Each has a
 * request that the routine picks up, and a success and an error that it puts for the slices.
 */
import { action } from '@/core/store/action';
import type { ForumPost, PostSeries } from '../posts/records';

/**
 * The posts' own actions have the same prefix, so a name used here must not be used there.
 */
const type = (name: string) => `vantorix/forum/PostsList/${name}`;

export const loadPostSeriesList = action(type('LOAD_POST_SERIES_LIST'));
export const loadPostSeriesListSuccess = action<{ series: PostSeries[] }>(type('LOAD_POST_SERIES_LIST_SUCCESS'));
export const loadPostSeriesListError = action<{ error: string }>(type('LOAD_POST_SERIES_LIST_ERROR'));

/**
 * Goes along with the request and with both outcomes, so each answer is filed under its own
 * series, in whatever order answers come.
 */
interface OneSeries {
  /** As its address or its record has it. */
  seriesId: number | string;
}
export const loadPostsBySeries = action<OneSeries & { label?: string; page?: number; perPage?: number }>(
  type('LOAD_POSTS_BY_SERIES'),
);
export const loadPostsBySeriesSuccess = action<OneSeries & { posts: ForumPost[] }>(
  type('LOAD_POSTS_BY_SERIES_SUCCESS'),
);
export const loadPostsBySeriesError = action<OneSeries & { error: string }>(type('LOAD_POSTS_BY_SERIES_ERROR'));
