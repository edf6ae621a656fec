/*
 * Defines the action that asks for pools and the two that report how it went, all under one type
 * prefix.
 */
import { action } from '@/core/store/action';
import type { PoolPage } from '../records';

const type = (name: string) => `vantorix/pool/pool-list/${name}`;

/** Which pools a list shows, and in which order. */
export interface PoolFilters {
  sortField?: string;
  sortOrder?: 'asc' | 'desc';
  searchText?: string;
}

export interface PoolsWanted extends PoolFilters {
  page?: number;
  /**
   * Required, unlike page, for which the routine falls back to 1.
   */
  perPage: number;
  refreshingScreen?: string;
}

export const loadAmmPools = action<PoolsWanted>(type('LOAD_AMM_POOLS'));
export const loadAmmPoolsSuccess = action<PoolPage>(type('LOAD_AMM_POOLS_SUCCESS'));
export const loadAmmPoolsError = action<{ error: string }>(type('LOAD_AMM_POOLS_ERROR'));
