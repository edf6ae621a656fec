import type { OffersRequest } from '../records';

export const OFFERS_PATH = '/api/v1/offers';

/** A list of offers as the server is asked for it. */
export const queryOf = (request: OffersRequest) => ({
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
