/** What makes an offer a good one: rules for its price, its amounts and its payment, the same in every form. */
export type { OfferErrors } from './errors';
export { decimalsOf, getMinTradeAmount, leastText, priceDecimalsOf } from './getMinTradeAmount';
export { offerToSave } from './offerToSave';
export { validate } from './validate';
export { validateAmounts } from './validateAmounts';
export { validateBalance } from './validateBalance';
export { validatePrices } from './validatePrices';
