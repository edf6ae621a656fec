import { call, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { OffersAnswer } from '../../offers/records';
import { loadRivals, loadRivalsSuccess } from './actions';

export function* watchOfferStanding() {
  yield* takeEvery(loadRivals, handleLoadRivals); // each answer is kept by its part of the market
}

function* handleLoadRivals({ payload: part }: ActionOf<typeof loadRivals>) {
  try {
    const { offers, meta } = yield* call(get<OffersAnswer>, '/api/v1/offers', {
      scope: 'public',
      offer_type: part.offerType,
      coin_currency: part.coin,
      country_code: part.countryCode,
    });
    yield* put(loadRivalsSuccess({ ...part, offers, count: meta?.total_items ?? offers.length }));
  } catch (error) {
    reportError(error); // an offer can be written without knowing the others
  }
}
