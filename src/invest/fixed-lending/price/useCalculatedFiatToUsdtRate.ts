import { toLowerCase } from '@/core/amounts';
import { useCalculatedDefaultSwapRate } from '@/swap/quote/hooks';

/** How many USDT one unit of a country's money brings in the pools; 0 until that is known. */
export const useCalculatedFiatToUsdtRate = ({ fiatCurrency }: { fiatCurrency: string }) =>
  useCalculatedDefaultSwapRate({ sourceCoin: toLowerCase(fiatCurrency), destinationCoin: 'usdt' });
