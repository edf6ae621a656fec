import { formatCurrency, multiply } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { PriceConsent } from '@/ui/shared/PriceConsent';
import type { OfferType } from '../../../offers/records';

interface PriceImpactWarningProps {
  /** The reader's side. */
  tradeType: OfferType;
  /** 0.12 is 12 % worse than the market. */
  priceImpact: number;
  acceptBadPrice: boolean;
  onSetAcceptBadPrice(accepts: boolean): void;
}

/** Whoever trades at a price far from the market's says that they know. */
export const PriceImpactWarning = ({
  tradeType,
  priceImpact,
  acceptBadPrice,
  onSetAcceptBadPrice,
}: PriceImpactWarningProps) => (
  <PriceConsent
    warning={translate(`price_impact_${tradeType}_coin_warning`, {
      formattedPriceImpactPercentage: inPercent(formatCurrency(multiply(priceImpact, 100), 2)),
    })}
    consent={translate(`agree_to_${tradeType}_with_worse_price`)}
    isGiven={acceptBadPrice}
    onChange={onSetAcceptBadPrice}
  />
);
