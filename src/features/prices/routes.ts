import type { RoutesMap } from '@/core/location/records';

/** What a coin costs, and has cost. */
export const routes = {
  'root.chart': { url: '/chart' },
} satisfies RoutesMap;
