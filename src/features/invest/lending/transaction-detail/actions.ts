import { action } from '@/core/store/action';
import type { LendingTransaction } from '../records';

const type = (name: string) => `vantorix/lending/transactions/TRANSACTION_DETAIL__${name}`;

interface Wanted {
  ref?: string;
  /** The page asks again by itself: nobody needs a notice each time. */
  isQuiet?: boolean;
}

/** One request. */
export const getDetails = {
  request: action<Wanted>(type('REQUEST')),
  /** Null puts it away. */
  requestSuccess: action<{ transaction: LendingTransaction | null }>(type('REQUEST_SUCCESS')),
  requestError: action<{ error: string }>(type('REQUEST_ERROR')),
};
