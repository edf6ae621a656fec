import { useIsLoggedIn } from '@/core/session';
import type { OfferRecord } from '../../records';
import { OfferProfileBlocking } from '../OfferProfileBlocking';

/** Only somebody who is signed in can keep others away. */
export const OwnerBlocking = ({ offer }: { offer: OfferRecord }) =>
  useIsLoggedIn() ? <OfferProfileBlocking username={offer.username} isBlocked={offer.blocked_by_current_user} /> : null;
