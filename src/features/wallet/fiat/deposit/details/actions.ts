import type { Amount } from '@/core/amounts';
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { FiatDeposit } from '../records';

const type = (name: string) => `vantorix/fiat-deposit/details/${name}`;

type DepositId = string | number;

/** Loads a deposit for its page, which is told when that failed. */
export const fetchFiatDeposit = action<{
  id: DepositId;
  refreshingScreen?: string;
  callback?: (failure?: ApiError) => void;
}>(type('FETCH_FIAT_DEPOSIT'));
/** Follows a deposit live, for as long as a page that shows it is in front. */
export const subscribeFiatDepositUpdates = action<{ id: DepositId }>(type('SUBSCRIBE_FIAT_DEPOSIT_UPDATES'));
export const unsubscribeFiatDepositUpdates = action<{ id: DepositId }>(type('UNSUBSCRIBE_FIAT_DEPOSIT_UPDATES'));
/** Opens a deposit again whose payment never arrived. */
export const retryFiatDeposit = action<{ fiatDeposit: FiatDeposit }>(type('RETRY_FIAT_DEPOSIT'));
/** The same with less: their bank, or its card, does not let every amount go. */
export const reduceAmountFiatDeposit = action<{ fiatDeposit: FiatDeposit; fiatAmount: Amount }>(
  type('REDUCE_AMOUNT_FIAT_DEPOSIT'),
);
