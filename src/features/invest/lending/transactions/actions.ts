import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { LendingTransactionPage } from '../records';

const type = (name: string) => `vantorix/lending/transactions/LENDING_TRANSACTIONS__${name}`;

interface Wanted {
  page?: number;
  perPage?: number;
  refreshingScreen?: string;
  /** The list asks again by itself: it stays in sight meanwhile. */
  isQuiet?: boolean;
}

/** What the user asked of the pool, page by page. */
export const getTransactions = {
  request: action<Wanted>(type('REQUEST')),
  requestSuccess: action<LendingTransactionPage>(type('REQUEST_SUCCESS')),
  requestError: action<{ error: ApiError }>(type('REQUEST_ERROR')),
};
