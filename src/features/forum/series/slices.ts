/*
 * Holds the list of all series and, apart from it, the posts of each series that was asked for.
 * Both go through the same steps: a load keeps what is there and marks it as loading, a success
 * replaces it, and an error empties it. The hooks at the end read the list, or the posts of one
 * series.
 */
import { useSelector } from 'react-redux';
import { defineSlice, type RootState } from '@/core/store';
import type { ForumPost, PostSeries } from '../posts/records';
import {
  loadPostSeriesList,
  loadPostSeriesListError,
  loadPostSeriesListSuccess,
  loadPostsBySeries,
  loadPostsBySeriesError,
  loadPostsBySeriesSuccess,
} from './actions';

interface Loaded {
  loading: boolean;
  error: string | null;
}

export const postSeriesListSlice = defineSlice({
  key: 'postSeriesList',
  initial: { loading: false, error: null, seriesList: [] } as Loaded & { seriesList: PostSeries[] },
  on: on => {
    on(loadPostSeriesList, state => ({ ...state, loading: true, error: null }));
    on(loadPostSeriesListSuccess, (_, { series }) => ({ loading: false, error: null, seriesList: series }));
    on(loadPostSeriesListError, (_, { error }) => ({ loading: false, error, seriesList: [] }));
  },
});

/** The posts of each series, by its id. */
export const seriesDetailsSlice = defineSlice({
  key: 'seriesDetails',
  initial: {} as Partial<Record<string, Loaded & { posts: ForumPost[] }>>,
  on: on => {
    // Leaves the other series as they are. The ids 12 and "12" reach the same entry, because
    // object keys are text.
    on(loadPostsBySeries, (all, { seriesId }) => ({
      ...all,
      [seriesId]: { posts: all[seriesId]?.posts ?? [], loading: true, error: null },
    }));
    // Puts the new posts in place of the old ones; pages are not joined here as they are for
    // groups.
    on(loadPostsBySeriesSuccess, (all, { seriesId, posts }) => ({
      ...all,
      [seriesId]: { posts, loading: false, error: null },
    }));
    on(loadPostsBySeriesError, (all, { seriesId, error }) => ({
      ...all,
      [seriesId]: { posts: [], loading: false, error },
    }));
  },
});

export const usePostSeries = () => useSelector(postSeriesListSlice.select).seriesList;

/**
 * Says loading although nothing has been asked yet: the page sends its request in an effect, after
 * the first render, and until then an empty list would look like an answer. It stands outside the
 * hook, so each render gets the same object.
 */
const notAsked = { posts: [], loading: true, error: null };
export const usePostsOfSeries = (id: number | string) =>
  useSelector((state: RootState) => seriesDetailsSlice.select(state)[id]) ?? notAsked;
