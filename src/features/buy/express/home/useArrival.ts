import { useAfterTaxHere } from '@/features/swap/quote';
import type { Quote } from './useQuote';

const NOTHING = { sourceCoin: '', destinationCoin: '', destinationAmount: 0 };

/** What an order brings into the wallet, and what the country keeps of it. */
export const useArrival = (quote?: Quote) => useAfterTaxHere(quote ?? NOTHING);
