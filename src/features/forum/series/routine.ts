/*
 * Fetches the list of all series, and the posts of one, whenever the matching action comes, and
 * puts the result or an error text for the slices. Each action starts a run of its own and cancels
 * none before it, so several series can load at once.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf, RootState } from '@/core/store';
import type { ForumPost, PostSeries } from '../posts/records';
import {
  loadPostSeriesList,
  loadPostSeriesListError,
  loadPostSeriesListSuccess,
  loadPostsBySeries,
  loadPostsBySeriesError,
  loadPostsBySeriesSuccess,
} from './actions';

export function* watchPostSeriesList() {
  yield* takeEvery(loadPostSeriesList, loadList);
}

export function* watchSeriesDetails() {
  yield* takeEvery(loadPostsBySeries, loadDetails);
}

function* loadList() {
  try {
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const answer = yield* call(get<{ post_series: PostSeries[] }>, '/api/v1/post_series', { country_code });
    // The server calls the list post_series; from here on it is series.
    yield* put(loadPostSeriesListSuccess({ series: answer.post_series }));
  } catch (error) {
    yield* put(loadPostSeriesListError({ error: failureOf(error).message }));
  }
}

/**
 * A missing label is still sent, as empty text, while a missing perPage leaves no trace: series 12
 * is asked for with "?label=&page=1".
 */
function* loadDetails({ payload: { seriesId, label = '', page = 1, perPage } }: ActionOf<typeof loadPostsBySeries>) {
  try {
    // The id may be text from the address, so it goes through segment before it becomes part of
    // the path.
    const path = `/api/v1/post_series/${segment(seriesId)}/posts`;
    const { posts } = yield* call(get<{ posts: ForumPost[] }>, path, { label, page, perPage });
    yield* put(loadPostsBySeriesSuccess({ seriesId, posts }));
  } catch (error) {
    // Names the series, so that a failure empties its entry alone; the slice keeps the error as
    // plain text.
    yield* put(loadPostsBySeriesError({ seriesId, error: failureOf(error).message }));
  }
}
