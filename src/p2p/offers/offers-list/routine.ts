import { call, put, takeEvery } from 'typed-redux-saga';
import { reloadScreenSuccess } from '@/core/app-state/actions';
import { ApiError, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { OffersAnswer } from '../records';
import { loadOffers, loadOffersError, loadOffersSuccess } from './actions';
import { OFFERS_PATH, queryOf } from './request';

export function* watchOffersMap() {
  yield* takeEvery(loadOffers, load);
}

function* load({ payload: request }: ActionOf<typeof loadOffers>) {
  try {
    const answer = yield* call(get<OffersAnswer>, OFFERS_PATH, queryOf(request));
    yield* put(loadOffersSuccess({ ...answer, request }));
  } catch (error) {
    if (!(error instanceof ApiError)) throw error;
    yield* put(loadOffersError({ request, message: error.message }));
  } finally {
    if (request.refreshingScreen) yield* put(reloadScreenSuccess(request.refreshingScreen));
  }
}
