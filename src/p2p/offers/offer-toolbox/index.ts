/** What people do with their own offers: switch them on and off, give them hours, delete them. */
export { isBadPrice } from './isBadPrice';
export { type HoldsOwnOffers, offerToolbox } from './offerToolbox';
export {
  handleDeleteOffer,
  handleDisableOffer,
  handleEnableOffer,
  handleUpdateOfferSchedule,
  watchOfferToolbox,
} from './routine';
