/*
 * Fetches a page of offers whenever a load is asked for, and reports the outcome as a success or
 * error action for the slice.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import type { ActionOf, RootState } from '@/core/store';
import type { MissionOffer } from '../records';
import { loadMissionOffers, loadMissionOffersError, loadMissionOffersSuccess } from './actions';

interface Answer {
  mission_offers: MissionOffer[];
  meta: PagingMeta;
}

/**
 * A newer request cancels the load still running, so a late answer can't replace the page asked
 * for last.
 */
export function* watchMissionOffers() {
  yield* takeLatest(loadMissionOffers, load);
}

/**
 * The payload may be missing altogether: then it is page 1.
 */
function* load({ payload: { page = 1, country_code } = {} }: ActionOf<typeof loadMissionOffers>) {
  const own = yield* select((state: RootState) => selectServerEnv(state, 'country'));
  // An empty country code falls back to the user's own too.
  const query = { page, country_code: country_code || own };
  try {
    const { mission_offers: data, meta } = yield* call(get<Answer>, '/api/v1/mission_offers', query);
    yield* put(loadMissionOffersSuccess({ data, meta }));
  } catch (thrown) {
    // Caught here, because an error that escaped would end the watcher with it.
    const error = failureOf(thrown);
    yield* put(loadMissionOffersError({ error }));
  }
}
