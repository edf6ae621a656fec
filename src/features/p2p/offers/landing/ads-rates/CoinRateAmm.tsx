import { useMemo } from 'react';
import { poolRate, usePoolStates } from '@/features/swap/quote';
import { calculateBetterAskRate, calculateBetterBidRate } from './betterRates';
import { CoinRate, type CoinRateProps } from './CoinRate';

interface Pair {
  coinCurrency: string;
  currency: string;
}

// With the fees: nobody is promised a price at which they cannot trade.
function useRate(sourceCoin: string, destinationCoin: string) {
  usePoolStates(); // another rate whenever they change
  return poolRate({ sourceCoin: sourceCoin.toLowerCase(), destinationCoin: destinationCoin.toLowerCase() });
}
export const useCalculatedAmmFiatToCoinRate = ({ currency, coinCurrency }: Pair) => useRate(currency, coinCurrency);
export const useCalculatedAmmCoinToFiatRate = ({ currency, coinCurrency }: Pair) => useRate(coinCurrency, currency);

/** The price of people or of the liquidity pools, whichever is better for the reader. */
export function CoinRateAmm({ rate, ...card }: CoinRateProps) {
  const fiatToCoin = useCalculatedAmmFiatToCoinRate(card);
  const coinToFiat = useCalculatedAmmCoinToFiatRate(card);
  const ask = useMemo(() => calculateBetterAskRate(rate, fiatToCoin), [rate, fiatToCoin]);
  const bid = useMemo(() => calculateBetterBidRate(rate, coinToFiat), [rate, coinToFiat]);
  return <CoinRate {...card} rate={card.isAsk ? ask : bid} />;
}
