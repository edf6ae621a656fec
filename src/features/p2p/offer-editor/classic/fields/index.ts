export { MaxAmountInput, MinAmountInput, TotalAmountInput } from './amounts';
export { CoinPriceTypeSelection } from './CoinPriceTypeSelection';
export {
  AllowUserLevelFrom,
  PaymentMethodSelection,
  PaymentTimeSelection,
  ReferenceExchangeSelection,
  TemporaryPaymentDetails,
} from './payment';
export { CoinPriceInput, FixedCoinPriceInput, MakerInput, PriceInput, TakerInput } from './prices';
export { TermsOfTradeInput } from './TermsOfTradeInput';
