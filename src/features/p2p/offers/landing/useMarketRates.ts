import { useServerEnv } from '@/core/env';
import { useBidAskAdsRate } from '@/core/market';
import { usePaymentSettings } from '../best-offers';
import { useOffersFound } from '../best-offers/useOffersFound';
import { EVERYWHERE } from '../filters/marketTypes';
import { useMarketCountry } from '../filters/useMarketCountry';
import { usePricePerCoin } from '../offer-price';
import { useMarket } from './useMarket';

/** For how much a coin can be bought ("ask") and sold ("bid") in the market shown. */
export function useMarketRates(coin: string) {
  const country = useMarketCountry();
  const here = useServerEnv('current_country');
  const { side } = useMarket();
  const { fiatCurrency } = usePaymentSettings();
  const { ask, bid } = useBidAskAdsRate(country === EVERYWHERE ? here : country, coin);
  // What stands first in the list is what the reader can have, to the last digit.
  const { best } = useOffersFound({ coin, side });
  const price = usePricePerCoin(best?.currency === fiatCurrency ? best : {});
  const isKnown = price > 0;
  return {
    currency: fiatCurrency,
    ask: isKnown && side === 'buy' ? price : ask,
    bid: isKnown && side === 'sell' ? price : bid,
  };
}
