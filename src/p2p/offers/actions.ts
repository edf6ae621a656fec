export * from './coin-list/actions';
export * from './offer-details/actions';
export * from './offer-price/actions';
export * from './offer-toolbox/actions';
export * from './offers-list/actions';
export * from './quick-trade/actions';
