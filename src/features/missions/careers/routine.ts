/*
 * Fetches the list of jobs, or one job by its slug, and reports the outcome as a success or an
 * error action. Each watcher uses takeLatest, so a repeated request cancels the one still running
 * and an older answer can't replace a newer one.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { fetchJobItemDetail, loadJobItems, loadJobItemsError, loadJobItemsSuccess } from './actions';
import type { JobItem } from './records';

const PATH = '/api/v1/job_items';

export function* watchJobItemsPage() {
  yield* takeLatest(loadJobItems, handleLoadJobItems);
}

function* handleLoadJobItems() {
  try {
    yield* put(loadJobItemsSuccess({ jobItems: yield* call(get<JobItem[]>, PATH) }));
  } catch (error) {
    yield* put(loadJobItemsError({ error: failureOf(error) }));
  }
}

export function* watchJobItemDetail() {
  yield* takeLatest(fetchJobItemDetail.request, handleLoadJobItemDetail);
}

function* handleLoadJobItemDetail({ payload: { slug } }: ActionOf<typeof fetchJobItemDetail.request>) {
  try {
    // segment prepares the slug for use as one part of the path.
    yield* put(fetchJobItemDetail.requestSuccess(yield* call(get<JobItem>, `${PATH}/${segment(slug)}`)));
  } catch (error) {
    yield* put(fetchJobItemDetail.requestError({ error: failureOf(error) }));
  }
}
