import { useCoinAccount } from '@/core/accounts';
import { useUpdate } from '@/core/app-state';

/** Runs when the wallet changes in which rewards arrive, so that money and page say the same. */
export const useOnReward = (coin: string, onReward: () => void) => useUpdate(onReward, [useCoinAccount(coin)?.balance]);
