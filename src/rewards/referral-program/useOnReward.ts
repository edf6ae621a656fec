import { useEffect, useRef } from 'react';
import { useCoinAccount } from '@/core/accounts';

/** Runs when the wallet changes in which rewards arrive, so that money and page say the same. */
export function useOnReward(coin: string, onReward: () => void) {
  const balance = useCoinAccount(coin)?.balance;
  const known = useRef(balance);
  useEffect(() => {
    const hasChanged = known.current !== undefined && known.current !== balance;
    known.current = balance;
    if (hasChanged) onReward();
  }, [balance]);
}
