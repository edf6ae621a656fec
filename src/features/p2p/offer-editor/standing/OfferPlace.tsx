import { translate } from '@/i18n';
import { RouteLink } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord } from '../../offers/records';
import { useStanding } from './useStanding';

/** Where a published offer stands among the others now: what its owner changes the price for. */
export function OfferPlace({ offer }: { offer: OfferRecord }) {
  const { standing } = useStanding(offer);
  if (offer.lacks_consent)
    return (
      <RouteLink to={{ type: 'root.p2pBanking' }}>
        {translate('offer_lacks_consent', { bank: offer.bank_name ?? '' })}
      </RouteLink>
    );
  if (!standing) return null;
  const { place, count } = standing;
  return (
    <VText type="l5" color="text500">
      {place ? translate('offer_place', { place, count }) : translate('offer_place_far')}
    </VText>
  );
}
