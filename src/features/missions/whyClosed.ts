import { placesLeft } from './placesLeft';
import type { MissionOffer } from './records';

/** What tells that nobody can start it any more; nothing while they can. */
export function whyClosed(offer: MissionOffer) {
  if (offer.expired) return 'mission_offer_over_text';
  return placesLeft(offer) === 0 ? 'mission_offer_full_text' : undefined;
}
