/** What offers cost: prices that follow the live rates, and the coins that each side of a trade sends and gets. */
export { offerPriceSlice } from '@/core/market';
export {
  bestOfferForInstantTrade,
  bestOfferPricePerCoin,
  currentPriceAfterTax,
  currentPricePerCoin,
  noOfferFound,
} from './bestOffers';
export { offerPriceFeature } from './feature';
export { OfferPrice, OfferPrice as default, type OfferPriceProps } from './OfferPrice';
export { OfferPriceCalculator } from './OfferPriceCalculator';
export { BuyOfferAmountCalculator, SellOfferAmountCalculator } from './offerAmounts';
export { isFixedPrice, type PricedOffer } from './offerPrice';
export { asPaid, getPaymentMethodsV2, namesIn } from './paymentNames';
export { selectPreparedOffer } from './preparedOffer';
export { watchPriceReloader } from './priceReloader';
export { tradingFeeOf } from './tradingFee';
export { usePriceAfterTax, usePricePerCoin } from './usePricePerCoin';
