import { getCurrentCoin, isFiatToken } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import { getExchangeReference } from '@/core/market';
import type { OfferFormValues } from '../records';
import { getMinTradeAmount } from '../rules';

/** What belongs to a coin, for an offer that changes to it. Tokens are traded at a price of their own, near to 1. */
export const ofCoin = (coin: string): Partial<OfferFormValues> => ({
  coin_currency: coin,
  reference_exchange: getServerEnvFromStore('default_exchanges', {})[coin] ?? getExchangeReference(coin),
  total_amount: '',
  min_amount: getMinTradeAmount(coin),
  max_amount: '',
  price: null,
  ...(isFiatToken(coin)
    ? { coin_price_type: 'fixed', fixed_coin_price: '1' }
    : { coin_price_type: 'dynamic', fixed_coin_price: '' }),
});

/** A new offer for the open market, as most people begin: only how much is left to say, and where to be paid. */
export function getDefaultOffer(): OfferFormValues {
  const country = getServerEnvFromStore('current_country', '');
  const currency = getServerEnvFromStore('country_currencies', {})[country];
  return {
    offer_type: 'sell',
    ...ofCoin(getCurrentCoin()),
    country_code: country,
    currency: (currency ?? getServerEnvFromStore('current_currency', '')).toUpperCase(),
    payment_method: 'local_bank',
    payment_details: {},
    payment_time: 15,
    terms_of_trade: '',
    allow_user_level_from: 0,
  };
}
