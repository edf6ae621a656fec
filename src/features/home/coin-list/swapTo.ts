import type { RouteAction } from '@/core/location/records';

/** Where a row leads: to the swap from the money in which its price is read. */
export const swapTo = (coin: string, currency: string): RouteAction => ({
  type: 'root.landing',
  payload: { mode: 'swap' },
  query: { currency, destinationCurrency: coin, utm_source: 'homepage_coinlist' },
});
