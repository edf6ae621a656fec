/** What people do with their own offers: switch them on and off, give them hours, delete them. */
export { DeleteButton } from './DeleteButton';
export { isBadPrice } from './isBadPrice';
export { OfferToolbox, OfferToolbox as default } from './OfferToolbox';
export { type HoldsOwnOffers, offerToolbox } from './offerToolbox';
export {
  handleDeleteOffer,
  handleDisableOffer,
  handleEnableOffer,
  handleUpdateOfferSchedule,
  watchOfferToolbox,
} from './routine';
export { Schedule } from './Schedule';
export { SchedulerButton } from './SchedulerButton';
