/*
 * Defines the actions for switching, scheduling and deleting own offers. Each job has a request, a
 * success and an error action: the request starts a saga and marks the offer as busy, and one of
 * the other two clears that mark or removes the offer.
 */
import { action } from '@/core/store/action';
import type { OfferRecord, OfferSchedule, OfferType } from '../records';

/**
 * The shared prefix keeps these type strings apart from those of other features.
 */
const type = (name: string) => `vantorix/OffersList/OfferToolbox/${name}`;

/** Which own offer is meant. */
interface OwnOffer {
  id: number;
  offerType: OfferType;
}
/** An own offer in a list that may show switched-off offers too. */
type ListedOffer = OfferRecord & { isFilterAllOffers?: boolean };
/**
 * Names the offer by id and offerType, unlike the switching requests, which carry the whole record
 * with its offer_type.
 */
type Switched = OwnOffer & { isFilterAllOffers?: boolean };
type Failed = OwnOffer & { error: { message: string } };
type Scheduled = OwnOffer & { timer: OfferSchedule };

export const enableOffer = action<ListedOffer>(type('ENABLE_OFFER'));
export const enableOfferSuccess = action<Switched>(type('ENABLE_OFFER_SUCCESS'));
export const enableOfferError = action<Failed>(type('ENABLE_OFFER_ERROR'));

export const disableOffer = action<ListedOffer>(type('DISABLE_OFFER'));
export const disableOfferSuccess = action<Switched>(type('DISABLE_OFFER_SUCCESS'));
export const disableOfferError = action<Failed>(type('DISABLE_OFFER_ERROR'));

export const updateOfferSchedule = action<Scheduled>(type('UPDATE_OFFER_SCHEDULE'));
/**
 * Carries the timer again, because the reducer writes the saved hours from this action and not
 * from an earlier one.
 */
export const updateOfferScheduleSuccess = action<Scheduled>(type('UPDATE_OFFER_SCHEDULE_SUCCESS'));
export const updateOfferScheduleError = action<Failed>(type('UPDATE_OFFER_SCHEDULE_ERROR'));

/** With `cacheFlash` the next page says that it is done. */
export const deleteOffer = action<OwnOffer & { cacheFlash?: boolean }>(type('DELETE_OFFER'));
export const deleteOfferSuccess = action<OwnOffer>(type('DELETE_OFFER_SUCCESS'));
export const deleteOfferError = action<Failed>(type('DELETE_OFFER_ERROR'));
