import { toUpperCase } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { isBarred } from '@/features/verification/isBarred';
import { useOutOfSight } from '@/features/verification/useOutOfSight';
import { translate } from '@/i18n';
import { isBuilt, type RouteAction } from '@/navigation';
import { hasTooLittleLeft } from '../../open-trade-form/tradeAmounts';
import type { OfferRecord } from '../../records';

/** Why somebody cannot trade with an offer, and where they can go instead. */
export interface Obstacle {
  title: string;
  button?: string;
  to?: RouteAction;
}

/** The same side of the same coin, from everybody. */
const otherOffers = ({ coin_currency, offer_type }: OfferRecord): RouteAction => ({
  type: 'root.landing',
  payload: { mode: coin_currency, type: offer_type === 'sell' ? 'buy' : 'sell' },
});

/** What its owner is told, who can never take it. Who may not trade gets no trades by editing it. */
function standingOfOwn(offer: OfferRecord, wouldBeSeen: boolean) {
  if (offer.disabled) return 'offer_is_yours_off';
  return wouldBeSeen && hasTooLittleLeft(offer) ? 'offer_yours_used_up' : 'offer_is_yours';
}

/** Nothing when the offer can be taken. */
export function useObstacle(offer: OfferRecord, isMyOffer: boolean): Obstacle | undefined {
  const user = useCurrentUser();
  const wouldBeSeen = !useOutOfSight();
  if (isMyOffer) {
    const edit = { type: 'root.offerEdit', payload: { id: offer.id } };
    return {
      title: translate(standingOfOwn(offer, wouldBeSeen)),
      ...(isBuilt('root.offerEdit') && { button: translate('offer_change'), to: edit }),
    };
  }
  if (isBarred(user)) return { title: translate('offer_user_barred') };
  const elsewhere = { button: translate('offer_see_others'), to: otherOffers(offer) };
  if (offer.blocked_by_current_user) return { title: translate('profile_blocked'), ...elsewhere };
  if (offer.disabled) return { title: translate('offer_switched_off'), ...elsewhere };
  if (hasTooLittleLeft(offer)) {
    const coin_currency = toUpperCase(offer.coin_currency);
    return { title: translate('offer_detail_total_smaller_than_min_amount', { coin_currency }), ...elsewhere };
  }
  return undefined;
}
