import { type Amount, getCounterCoinAndBaseCoin } from '@/core/amounts';
import { SERVER_ENV } from '@/core/env/globals';
import { checkAbsorbSwapAvailableForCoins, checkAmmSwapAvailableForCoins, type SwapPair } from '../engines';
import { marketNow } from '../hooks/marketNow';
import { recalculateDestinationAmount } from '../rates';

export interface Asked extends SwapPair {
  sourceAmount: Amount;
}

/** What an amount brings at the market's price, worked out as the swap form does it; nothing when nobody takes it now. */
export function quoteAtMarket(asked: Asked) {
  const figures = recalculateDestinationAmount({
    ...asked,
    ...getCounterCoinAndBaseCoin(asked),
    ...marketNow(),
    orderType: 'market',
    ammSwapAvailable: Boolean(SERVER_ENV.amm_swap_published) && checkAmmSwapAvailableForCoins(asked),
    absorbSwapAvailable: Boolean(SERVER_ENV.absorb_swap_published) && checkAbsorbSwapAvailableForCoins(asked),
  });
  const { destinationAmount } = figures.inputValues;
  return destinationAmount ? { ...figures, destinationAmount } : undefined;
}

export type MarketQuote = NonNullable<ReturnType<typeof quoteAtMarket>>;
