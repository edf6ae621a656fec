import { useEffect, useState } from 'react';
import { getAsyncStorageItem, saveItem } from '@/core/storage';
import {
  NUMBER_OF_SWAP_COMMON_COINS_LIMIT,
  NUMBER_OF_SWAP_RECENT_COINS_LIMIT,
  SWAP_DEFAULT_COMMON_COINS,
} from '../../rules/constants';

const KEY = 'SWAP_RECENT_COINS';

/** Coins that were chosen on this device, the latest first. */
const loadRecentCoins = async () => {
  const coins = await getAsyncStorageItem<unknown>(KEY);
  return Array.isArray(coins) ? coins.filter(coin => typeof coin === 'string') : [];
};

export async function rememberCoin(coin: string) {
  const others = (await loadRecentCoins()).filter(one => one !== coin);
  await saveItem(KEY, [coin, ...others].slice(0, NUMBER_OF_SWAP_RECENT_COINS_LIMIT));
}

/** What is probably wanted, out of the coins that are offered: those of late, then those that most people swap. */
export function useCommonCoins(offered: string[]) {
  const [recent, setRecent] = useState<string[]>([]);
  useEffect(() => void loadRecentCoins().then(setRecent), []);
  return [...new Set([...recent, ...SWAP_DEFAULT_COMMON_COINS])]
    .filter(coin => offered.includes(coin))
    .slice(0, NUMBER_OF_SWAP_COMMON_COINS_LIMIT);
}
