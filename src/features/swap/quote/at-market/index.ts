/** What an amount brings now, for pages that swap without the form, and what somebody agrees to who moves the price. */

// Tells when to ask again.
export { useQuoting } from '../hooks/useQuoting';
export { type Asked, quoteAtMarket } from './quoteAtMarket';
export { useMarketQuote } from './useMarketQuote';
export { usePriceImpactConsent } from './usePriceImpactConsent';
