import { useServerEnv } from '@/core/env';
import { type PoolQuote, useAfterTaxIn } from '@/features/swap/quote';

const NOTHING = { sourceCoin: '', destinationCoin: '', destinationAmount: 0 };

/** What an order brings into the wallet, and what the country keeps of it. */
export const useArrival = (quote?: PoolQuote) => useAfterTaxIn(useServerEnv('current_country', ''), quote ?? NOTHING);
