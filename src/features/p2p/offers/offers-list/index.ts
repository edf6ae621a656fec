/** Lists of offers: everybody's, one trader's, or one's own, by what people look for. */
export { offersListFeature } from './feature';
export { OfferItem } from './OfferItem';
export { OfferListHeader } from './OfferListHeader';
export { OfferListItem, type OfferListItemProps } from './OfferListItem';
export { OffersList, OffersList as default } from './OffersList';
export { OffersListTitle } from './OffersListTitle';
export { QuickTradeOffersView } from './QuickTradeOffersView';
export { Rows } from './Rows';
export { watchOffersMap } from './routine';
export {
  DEFAULT_ALL_PAYMENT_METHODS,
  type OffersListState,
  offersMapSlice,
  selectFiatCountryCode,
  selectGiftCardTypes,
  selectListedOffer,
  selectMyOfferStatus,
  selectMyOffers,
  selectMyOfferType,
  selectOffersList,
  selectPaymentMethods,
} from './slice';
export type { OffersListProps, OffersListViewProps } from './viewProps';
