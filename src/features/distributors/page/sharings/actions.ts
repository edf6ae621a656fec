/*
 * Declares the request for a page of stories and its two outcomes. The routine takes the first and
 * puts one of the others; the slice follows all three.
 */
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { LaeSharing } from '../../learn-and-earn/sharings/records';

const type = (name: string) => `vantorix/mlm/learn-and-earn/home/courses/${name}`;

export const fetchMlmLaeSharings = action<{ page?: number } | undefined>(type('FETCH_MLM_LAE_SHARINGS'));
export const fetchMlmLaeSharingsSuccess = action<{ lae_sharings: LaeSharing[]; meta: PagingMeta }>(
  type('FETCH_MLM_LAE_SHARINGS_SUCCESS'),
);
export const fetchMlmLaeSharingsError = action<{ error: string }>(type('FETCH_MLM_LAE_SHARINGS_ERROR'));
