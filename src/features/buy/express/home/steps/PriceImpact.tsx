import { formattedPriceImpactPercentage, priceImpactBand } from '@/features/swap/quote';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import type { Quote } from '../useQuote';

/** A large amount makes its own price worse: nobody agrees to that unawares. */
export function PriceImpact({ priceImpact }: Pick<Quote, 'priceImpact'>) {
  const band = priceImpactBand(priceImpact);
  if (band === 'low') return null;
  return (
    <Message
      type={band === 'high' ? 'danger' : 'warning'}
      message={translate('express_price_impact', { percentage: formattedPriceImpactPercentage(priceImpact) })}
    />
  );
}
