/** Offers: what people want to buy and sell, what it costs, and the way into a trade. */

export {
  p2pSelectionStorage,
  QuickTradeContextProvider,
  selectQuickTrade,
  useInstantTrade,
  useKycRequired,
  usePaymentSettings,
} from './best-offers';
export { useAvailableBalance } from './best-offers/useAvailableBalance';
export { buildCoinsData, selectCoinListPopupData } from './coin-list';
export { offerDetailsFeature, selectOfferDetails } from './offer-details';
export {
  BuyOfferAmountCalculator,
  bestOfferForInstantTrade,
  bestOfferPricePerCoin,
  getPaymentMethodsV2,
  namesIn,
  noOfferFound,
  OfferPrice,
  OfferPriceCalculator,
  offerPriceFeature,
  SellOfferAmountCalculator,
  selectPreparedOffer,
} from './offer-price';
export { isBadPrice } from './offer-toolbox';
export { isInstant } from './offerKind';
export {
  DEFAULT_ALL_PAYMENT_METHODS,
  OffersList,
  offersListFeature,
  selectMyOffers,
  selectPaymentMethods,
} from './offers-list';
