/*
 * Creates the three actions of one request for frozen balances: the load carries currency and
 * country, and either the success with its record or the error answers it.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { FrozenBalances } from './records';

const type = (name: string) => `vantorix/dashboard/${name}`;

export const loadFrozenBalances = action<{ currency: string; countryCode: string; page?: number }>(
  type('LOAD_FROZEN_BALANCES'),
);
export const loadFrozenBalancesSuccess = action<{ frozenBalances: FrozenBalances }>(
  type('LOAD_FROZEN_BALANCES_SUCCESS'),
);
export const loadFrozenBalancesError = action<{ error: ApiError }>(type('LOAD_FROZEN_BALANCES_ERROR'));
