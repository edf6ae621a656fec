/*
 * Picks one of three ways to draw a coin's price: a price worked out beforehand, the fixed rate of
 * a fiat token, or the usual offer price.
 */
import { isFiatToken } from '@/core/amounts';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { OfferPrice } from '../offer-price';
import type { OfferRecord } from '../records';
import { OfferedTokenRate } from './OfferedTokenRate';
import { ReadyPrice, type ReadyPriceProps } from './ReadyPrice';

interface OfferPriceWrapperProps {
  offer?: Partial<OfferRecord>;
  /** A price that is known already, such as a pool's; the offer then doesn't count. */
  ammOptions?: Omit<ReadyPriceProps, 'hiddenSuffix' | 'symbolFiat'>;
  hiddenSuffix?: boolean;
  symbolFiat?: string;
}

/**
 * Counts keys, not values: `{ formattedPrice: undefined }` has one key and so passes for a ready
 * price.
 */
const hasAny = (options: object) => Object.keys(options).length > 0;

/** What one coin costs, whoever offers it. */
export const OfferPriceWrapper = withComponentMemo(
  ({ offer = {}, ammOptions = {}, hiddenSuffix, symbolFiat }: OfferPriceWrapperProps) => {
    // Tested first, so ready options win even when an offer is given too.
    if (hasAny(ammOptions)) return <ReadyPrice {...ammOptions} hiddenSuffix={hiddenSuffix} symbolFiat={symbolFiat} />;
    // The token rate takes neither `hiddenSuffix` nor `symbolFiat`; both are dropped on this path.
    if (isFiatToken(offer.coin_currency)) return <OfferedTokenRate offer={offer} />;
    return (
      <OfferPrice
        offer={offer}
        variant={offer.offer_type}
        hasToggleUsdPrice={false}
        hiddenSuffix={hiddenSuffix}
        symbolFiat={symbolFiat}
        currencyColor="secondary"
      />
    );
  },
  'OfferPriceWrapper',
);
