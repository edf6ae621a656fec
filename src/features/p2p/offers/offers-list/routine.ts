import { call, put, select, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import { logUserOut, signUserIn } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import type { OffersAnswer, OffersRequest } from '../records';
import { loadOffers, loadOffersError, loadOffersSuccess, offersFrontLoaded, reloadMarket } from './actions';
import { OFFERS_PATH, queryOf } from './request';
import { isFirstPage, offersMapSlice } from './slice';

export function* watchOffersMap() {
  yield* takeEvery(loadOffers, endsRefresh(load));
  yield* takeEvery([signUserIn, logUserOut, reloadMarket], handleReloadMarket);
}

/** Traders who don't want to deal with a reader are left out for them: the next reader sees others. */
function* handleReloadMarket() {
  const lists = (yield* select(offersMapSlice.select)).public;
  for (const { filters } of [lists.buy, lists.sell]) if (filters) yield* put(loadOffers(filters as OffersRequest));
}

function* load({ payload: request }: ActionOf<typeof loadOffers>) {
  try {
    const answer = yield* call(get<OffersAnswer>, OFFERS_PATH, queryOf(request));
    yield* put(loadOffersSuccess({ ...answer, request }));
  } catch (error) {
    yield* put(loadOffersError({ request, message: failureOf(error).message }));
    return;
  }
  yield* loadFront(request);
}

/** Whoever opens a later page of the market first can take its best offer all the same. */
function* loadFront(request: OffersRequest) {
  const list = (yield* select(offersMapSlice.select))[request.offerScope][request.offerType];
  if (request.offerScope !== 'public' || isFirstPage(request) || list.front) return;
  try {
    const answer = yield* call(get<OffersAnswer>, OFFERS_PATH, queryOf({ ...request, page: 1 }));
    yield* put(offersFrontLoaded({ ...answer, request }));
  } catch (error) {
    reportError(error); // the list itself is there; only the button for the best offer waits
  }
}
