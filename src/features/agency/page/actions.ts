/*
 * Declares the request for the public offers statistics of one country and its two outcomes, the
 * statistics or an error text, under a common type prefix.
 */
import { action } from '@/core/store/action';
import type { AgencyStatistics } from './records';

const type = (name: string) => `vantorix/fiat_agency/${name}`;

export const fetchPublicOffersStatistics = action<{ countryCode: string }>(type('FETCH_PUBLIC_OFFERS_STATISTICS'));
export const fetchPublicOffersStatisticsSuccess = action<{ publicOffersStatistics: AgencyStatistics }>(
  type('FETCH_PUBLIC_OFFERS_STATISTICS_SUCCESS'),
);
export const fetchPublicOffersStatisticsError = action<{ error: string }>(type('FETCH_PUBLIC_OFFERS_STATISTICS_ERROR'));
