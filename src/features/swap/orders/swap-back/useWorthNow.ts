import { type Amount, divide, multiply, subtract } from '@/core/amounts';
import { useAfterTaxHere } from '../../quote';
import { useMarketQuote } from '../../quote/at-market';

interface Swapped {
  sourceCoin: string;
  sourceAmount: Amount;
  destinationCoin: string;
  /** Without it there is nothing to value. */
  destinationAmount?: Amount | null;
}

/** What has become of the worth of a swap, for whoever would swap back now; nothing while the market has no price. */
export function useWorthNow({ sourceCoin, sourceAmount, destinationCoin, destinationAmount }: Swapped, isLive = false) {
  const isSomething = Number(destinationAmount) > 0;
  const quote = useMarketQuote(
    isSomething
      ? { sourceCoin: destinationCoin, destinationCoin: sourceCoin, sourceAmount: destinationAmount as Amount }
      : undefined,
    isLive,
  );
  const { left: worth } = useAfterTaxHere({
    sourceCoin: destinationCoin,
    destinationCoin: sourceCoin,
    destinationAmount: quote?.destinationAmount ?? 0,
  });
  if (!quote || !Number(worth)) return undefined;
  const change = subtract(worth, sourceAmount);
  return {
    quote,
    /** What would come into the wallet, in the source coin, like the change. */
    worth,
    change,
    /** In per cent. */
    percentage: divide(multiply(change, 100), sourceAmount),
    isLosing: change < 0,
  };
}

export type WorthNow = Omit<NonNullable<ReturnType<typeof useWorthNow>>, 'quote'>;
