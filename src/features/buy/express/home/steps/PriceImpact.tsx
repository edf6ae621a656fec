import { formattedPriceImpactPercentage, priceImpactBand, worsePrice } from '@/features/swap/quote';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import type { OfferType } from '../../records';
import type { Quote } from '../useQuote';

interface Props extends Pick<Quote, 'priceImpact'> {
  /** The reader's side. */
  offerType: OfferType;
}

/** A large amount makes its own price worse: nobody agrees to that unawares. */
export function PriceImpact({ offerType, priceImpact }: Props) {
  const band = priceImpactBand(priceImpact);
  if (band === 'low') return null;
  return (
    <Message
      type={band === 'high' ? 'danger' : 'warning'}
      message={translate('express_price_impact', {
        percentage: formattedPriceImpactPercentage(worsePrice(offerType, priceImpact)),
      })}
    />
  );
}
