import { formatCurrency } from '@/core/amounts';
import { useExchangeRateByExchange } from '@/core/market';
import { inPercent, translate } from '@/i18n';
import { PriceConsent } from '@/ui/shared/PriceConsent';
import { lossToMarket } from '../../offers/market-rates';
import type { OfferFormValues } from '../records';

/** By how many per cent the price of an offer that is being written is worse for its owner than the market's. */
export const useLossToMarket = (offer: OfferFormValues) =>
  lossToMarket(offer, useExchangeRateByExchange(offer.reference_exchange ?? ''));

interface LossConsentProps {
  side: OfferFormValues['offer_type'];
  /** In per cent. */
  loss: number;
  isGiven: boolean;
  onChange(isGiven: boolean): void;
}

/** Nobody gives money away by a slip: the owner of such a price says that they want it. */
export const LossConsent = ({ side, loss, ...consent }: LossConsentProps) => (
  <PriceConsent
    {...consent}
    warning={translate(`price_impact_${side}_coin_warning`, {
      formattedPriceImpactPercentage: inPercent(formatCurrency(loss, 2, { roundUp: true })),
    })}
    consent={translate(`accept_bad_${side}_price`)}
  />
);
