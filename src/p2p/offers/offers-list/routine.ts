import { call, put, takeEvery } from 'typed-redux-saga';
import { reloadScreenSuccess } from '@/core/app-state/actions';
import { ApiError, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { OffersAnswer, OffersRequest } from '../records';
import { loadOffers, loadOffersError, loadOffersSuccess } from './actions';

export function* watchOffersMap() {
  yield* takeEvery(loadOffers, load);
}

const queryOf = (request: OffersRequest) => ({
  scope: request.offerScope,
  offer_type: request.offerType,
  coin_currency: request.coin ?? request.coinCurrency,
  country_code: request.countryCode,
  username: request.username,
  payment_methods: request.paymentMethods,
  gift_card_types: request.giftCardType,
  offline: request.offline,
  page: request.page,
});

function* load({ payload: request }: ActionOf<typeof loadOffers>) {
  try {
    const answer = yield* call(get<OffersAnswer>, '/api/v1/offers', queryOf(request));
    yield* put(loadOffersSuccess({ ...answer, request }));
  } catch (error) {
    if (!(error instanceof ApiError)) throw error;
    yield* put(loadOffersError({ request, message: error.message }));
  } finally {
    if (request.refreshingScreen) yield* put(reloadScreenSuccess(request.refreshingScreen));
  }
}
