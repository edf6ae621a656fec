import { call, put, select, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import { logUserOut, signUserIn } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import type { OfferScope, OffersAnswer, OffersRequest } from '../records';
import { loadOffers, loadOffersError, loadOffersSuccess, offersFrontLoaded, reloadMarket } from './actions';
import { OFFERS_PATH, queryOf } from './request';
import { isFirstPage, offersMapSlice } from './slice';

export function* watchOffersMap() {
  yield* takeEvery(loadOffers, endsRefresh(load));
  // Traders who don't want to deal with a reader are left out for them: the next reader sees others.
  yield* takeEvery([signUserIn, logUserOut], reload, ['public']);
  // What its owner has changed stands in their own lists too.
  yield* takeEvery(reloadMarket, reload, ['public', 'personal', 'my']);
}

function* reload(scopes: OfferScope[]) {
  const lists = yield* select(offersMapSlice.select);
  for (const { filters } of scopes.flatMap(scope => [lists[scope].buy, lists[scope].sell]))
    if (filters) yield* put(loadOffers(filters as OffersRequest));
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
