import { EventPool, useExternalStore } from '@/core/market';

/** What one `token0` of a pool costs now; nothing while the pool is not loaded. */
export const useAmmPoolPrice = (poolId: number | string) =>
  useExternalStore(EventPool.ammPools, ({ states }) => states)[poolId]?.price;
