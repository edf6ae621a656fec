/*
 * Loads lists of offers on request and loads the public ones again when somebody signs in or out.
 * Each loadOffers runs load, which puts the answer or the failure back into the store;
 * reloadMarket only puts new loadOffers actions and leaves the fetching to load.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import { logUserOut, signUserIn } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import type { OffersAnswer, OffersRequest } from '../records';
import { loadOffers, loadOffersError, loadOffersSuccess } from './actions';
import { OFFERS_PATH, queryOf } from './request';
import { offersMapSlice } from './slice';

export function* watchOffersMap() {
  yield* takeEvery(loadOffers, endsRefresh(load));
  yield* takeEvery([signUserIn, logUserOut], reloadMarket);
}

/** Traders who don't want to deal with a reader are left out for them: the next reader sees others. */
function* reloadMarket() {
  // Sides without stored filters are skipped, as there is no request to repeat.
  const lists = (yield* select(offersMapSlice.select)).public;
  for (const { filters } of [lists.buy, lists.sell]) if (filters) yield* put(loadOffers(filters as OffersRequest));
}

/**
 * The request goes along with both outcomes, so each can be matched to its list even when several
 * loads overlap.
 */
function* load({ payload: request }: ActionOf<typeof loadOffers>) {
  try {
    const answer = yield* call(get<OffersAnswer>, OFFERS_PATH, queryOf(request));
    yield* put(loadOffersSuccess({ ...answer, request }));
  } catch (error) {
    yield* put(loadOffersError({ request, message: failureOf(error).message }));
  }
}
