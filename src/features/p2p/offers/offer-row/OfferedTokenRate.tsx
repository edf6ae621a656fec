import type { OfferRecord } from '../records';
import { FiatTokenRate } from './rates';

/** The fixed rate of an offer of a currency's token. */
export const OfferedTokenRate = ({ offer }: { offer: Partial<OfferRecord> }) => {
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
