/** What an amount brings now, for pages that swap without the form, and what somebody agrees to who moves the price. */
export { type Asked, type MarketQuote, quoteAtMarket } from './quoteAtMarket';
export { usePriceImpactConsent } from './usePriceImpactConsent';
