/*
 * Shows the price of a coin in one of three ways. A price handed over in ammOptions comes first,
 * then the fixed rate of an offer whose coin is a currency's token, and otherwise the live price
 * of the offer. The order matters, because the later two read the offer, which may be empty when
 * ammOptions is given.
 */
import { isFiatToken } from '@/core/amounts';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { OfferPrice as LiveOfferPrice } from '../offer-price';
import type { OfferRecord } from '../records';
import { OfferPrice, type OfferPriceProps } from './OfferPrice';
import { FiatTokenRate } from './rates';

interface OfferPriceWrapperProps {
  offer?: Partial<OfferRecord>;
  /** A price that is known already, such as a pool's; the offer then doesn't count. */
  ammOptions?: Omit<OfferPriceProps, 'hiddenSuffix' | 'symbolFiat'>;
  hiddenSuffix?: boolean;
  symbolFiat?: string;
}

/**
 * Counts keys, not values: the default {} means no price, but { price: undefined } would already
 * count as one.
 */
const hasAny = (options: object) => Object.keys(options).length > 0;

/** The fixed rate of an offer of a currency's token. */
export const OfferedTokenRate = ({ offer }: { offer: Partial<OfferRecord> }) => {
  // Anything but 'sell', a missing type included, is drawn as a bid in the danger colour.
  const sells = offer.offer_type === 'sell';
  return (
    <FiatTokenRate
      rate={offer.fixed_coin_price}
      currency={offer.currency ?? ''}
      fiatToken={offer.coin_currency ?? ''}
      isAsk={sells}
      colorSuffix={sells ? 'success' : 'danger'}
      currencyColor="secondary"
    />
  );
};

/** What one coin costs, whoever offers it. */
export const OfferPriceWrapper = withComponentMemo(
  ({ offer = {}, ammOptions = {}, hiddenSuffix, symbolFiat }: OfferPriceWrapperProps) => {
    if (hasAny(ammOptions)) return <OfferPrice {...ammOptions} hiddenSuffix={hiddenSuffix} symbolFiat={symbolFiat} />;
    if (isFiatToken(offer.coin_currency)) return <OfferedTokenRate offer={offer} />;
    return (
      <LiveOfferPrice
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
