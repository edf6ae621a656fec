/*
 * Keeps own offers in a slice in step with the toolbox actions. Each handler passes a small
 * function to one shared helper, which finds the offer by id and type and puts the result in its
 * place. Requests raise a busy flag on the offer, and the answers lower it and store either the
 * new values or the error text.
 */
import type { On } from '@/core/store';
import type { OfferType, OwnOffer } from '../records';
import {
  deleteOffer,
  deleteOfferError,
  deleteOfferSuccess,
  disableOffer,
  disableOfferError,
  disableOfferSuccess,
  enableOffer,
  enableOfferError,
  enableOfferSuccess,
  updateOfferSchedule,
  updateOfferScheduleError,
  updateOfferScheduleSuccess,
} from './actions';

/**
 * Keyed by the offer's id as a string, hence the String(target.id) below.
 */
type Offers = Record<string, OwnOffer>;

/** The two ways in which slices hold own offers. */
export interface HoldsOwnOffers {
  my?: Partial<Record<OfferType, { offers?: Offers; offersIds: string[] }>>;
  userBuyOffers?: Offers;
  userSellOffers?: Offers;
}

interface Target {
  id: number;
  offerType: OfferType;
}

/**
 * Copies the rest and leaves the given map untouched.
 */
function without(offers: Offers, id: string): Offers {
  const { [id]: _, ...others } = offers;
  return others;
}

/** Changes one own offer wherever the slice holds it, or takes it out when nothing comes back. */
function change<State extends HoldsOwnOffers>(
  state: State,
  target: Target,
  next: (offer: OwnOffer) => OwnOffer | undefined,
): State {
  const id = String(target.id);
  const changed = (offers: Offers, offer: OwnOffer) => {
    // An undefined result means removal; any other replaces the offer under the same key.
    const result = next(offer);
    return result ? { ...offers, [id]: result } : without(offers, id);
  };

  // This holder is tried first and ends the search; the flat maps are reached only when it lacks
  // the offer.
  const list = state.my?.[target.offerType];
  const listed = list?.offers?.[id];
  if (list?.offers && listed) {
    const offers = changed(list.offers, listed);
    // The ids must not name an offer that is gone. On a plain change the same array is kept, so
    // its readers see no new value.
    const offersIds = offers[id] ? list.offersIds : list.offersIds.filter(one => one !== id);
    return { ...state, my: { ...state.my, [target.offerType]: { ...list, offers, offersIds } } };
  }

  const field = target.offerType === 'buy' ? 'userBuyOffers' : 'userSellOffers';
  const offer = state[field]?.[id];
  // An offer held in neither place leaves the state as the same object, so a slice that doesn't
  // list it isn't changed.
  return offer ? { ...state, [field]: changed(state[field] as Offers, offer) } : state;
}

/** What a slice with own offers does when their owner works on one of them. */
export function offerToolbox<State extends HoldsOwnOffers>(on: On<State>) {
  // These payloads are whole records, so offer_type is renamed to fit the target. The disabled
  // flag waits for the server's yes.
  on([enableOffer, disableOffer], (state, { id, offer_type }) =>
    change(state, { id, offerType: offer_type }, offer => ({ ...offer, switching: true })),
  );
  on(enableOfferSuccess, (state, target) =>
    change(state, target, offer => ({ ...offer, switching: false, disabled: false })),
  );
  on(disableOfferSuccess, (state, target) =>
    change(state, target, offer => ({ ...offer, switching: false, disabled: true })),
  );
  on([enableOfferError, disableOfferError], (state, target) =>
    change(state, target, offer => ({ ...offer, switching: false })),
  );

  on(updateOfferSchedule, (state, target) =>
    change(state, target, offer => ({ ...offer, updatingSchedule: true, updateScheduleError: undefined })),
  );
  // Takes the timer out of the target and spreads its three fields over the offer, which is where
  // the schedule dialog reads them.
  on(updateOfferScheduleSuccess, (state, { timer, ...target }) =>
    change(state, target, offer => ({ ...offer, updatingSchedule: false, ...timer })),
  );
  on(updateOfferScheduleError, (state, { error, ...target }) =>
    change(state, target, offer => ({ ...offer, updatingSchedule: false, updateScheduleError: error.message })),
  );

  on(deleteOffer, (state, target) =>
    change(state, target, offer => ({ ...offer, deleting: true, deleteError: undefined })),
  );
  // Returning nothing makes the helper drop the offer, and its id too where ids are listed.
  on(deleteOfferSuccess, (state, target) => change(state, target, () => undefined));
  on(deleteOfferError, (state, { error, ...target }) =>
    change(state, target, offer => ({ ...offer, deleting: false, deleteError: error.message })),
  );
}
