import type { RouteMatch } from '@/navigation';

/** What the pool page can show, by the word in its address. */
export const POOL_GROUPS = ['pool-list', 'amm-position-create', 'amm-position-history'] as const;
export type PoolGroup = (typeof POOL_GROUPS)[number];

export const groupOf = ({ poolGroup }: RouteMatch['params']): PoolGroup =>
  POOL_GROUPS.find(one => one === poolGroup) ?? 'pool-list';

/** So many pools, or positions, are on one page of their list. */
export const PER_PAGE = 10;
