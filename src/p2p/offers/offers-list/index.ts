/** Lists of offers: everybody's, one trader's, or one's own, by what people look for. */
import type { Feature } from '@/core/store';
import { watchOfferToolbox } from '../offer-toolbox/routine';
import { watchOffersMap } from './routine';
import { offersMapSlice } from './slice';

export { OfferListHeader } from './OfferListHeader';
export { OfferListItem, type OfferListItemProps } from './OfferListItem';
export { OffersList, OffersList as default } from './OffersList';
export { OffersListTitle } from './OffersListTitle';
export { QuickTradeOffersView } from './QuickTradeOffersView';
export {
  DEFAULT_ALL_PAYMENT_METHODS,
  type OffersListState,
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
/**
 * Imported above and exported here, not re-exported in one step, because the feature below needs
 * both names in this module.
 */
export { offersMapSlice, watchOffersMap };

/**
 * Registers the list's slice along with two watchers. The one for commands on own offers comes
 * from offer-toolbox and runs as part of this feature; registering it a second time elsewhere
 * would send every command twice.
 */
export const offersListFeature: Feature = {
  slices: [offersMapSlice],
  routines: { watchOffersMap, watchOfferToolbox },
};
