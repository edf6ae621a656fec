import { useCoinAccount } from '@/core/accounts';
import { useUpdate } from '@/core/hooks';

/** Runs when the wallet changes in which rewards arrive, so that money and page say the same. */
export function useOnReward(coin: string, onReward: () => void) {
  const balance = useCoinAccount(coin)?.balance;
  useUpdate(() => {
    // At logout it is gone: nothing more is asked for whoever left.
    if (balance !== undefined) onReward();
  }, [balance]);
}
