/** What an amount brings now, for pages that swap without the form, and what somebody agrees to who moves the price. */

// Tells when to ask again.
export { useQuoting } from '../hooks/useQuoting';
export { type Asked, type MarketQuote, quoteAtMarket } from './quoteAtMarket';
export { usePriceImpactConsent } from './usePriceImpactConsent';
