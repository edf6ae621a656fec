import type { RoutesMap } from '@/core/location/records';

/** People who turn local money into the exchange's and back. */
export const routes = {
  'root.fiatAgency': {
    url: '/:fiatAgencyGroup(general|my-offers|today-achievements|income|auto-banking)?',
    modes: ['fiat-agency'],
  },
} satisfies RoutesMap;
