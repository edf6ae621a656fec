/** The offer that its owner is writing: where it comes from, what it costs at first, and how it is saved. */
export { handleOfferAdsRates, selectAdsRatesFromAPI } from './adsRates';
export { assignOfferPrice } from './assignOfferPrice';
export { getDefaultOffer, ofCoin } from './defaultOffer';
export { offerEditFeature } from './feature';
export { showOffer, toConfirmation } from './leadOn';
export { watchOfferEdit } from './routine';
export { savedMessage } from './savedMessage';
export { offerEditSlice } from './slice';
