import type { MissionOffer } from './records';
import { whyClosed } from './whyClosed';

/** Its owner has chosen others. */
const isRefused = ({ current_user_application: application }: MissionOffer) => application?.status === 'rejected';

/** For whom an offer's price is. Who can't start it, or has started already, may never get it. */
export const priceNote = (offer: MissionOffer) =>
  offer.current_user_mission_id || isRefused(offer) || whyClosed(offer)
    ? 'mission_offer_for_each'
    : 'mission_offer_for_you';
