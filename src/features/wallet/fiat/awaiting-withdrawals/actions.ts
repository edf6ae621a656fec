import type { Amount } from '@/core/amounts';
import { action } from '@/core/store/action';
import type { AwaitingFiatWithdrawal, PickedFiatWithdrawal } from './records';

const type = (name: string) => `vantorix/dashboard/wallets/fiat/deposit/${name}`;

/** Asks whose withdrawals somebody can pay out with what they want to deposit. */
export const fetchAwaitingFiatWithdrawal = action<{ currency: string; fiatAmount: Amount }>(
  type('FETCH_AWAITING_FIAT_WITHDRAWAL'),
);
export const fetchAwaitingFiatWithdrawalSuccess = action<AwaitingFiatWithdrawal[]>(
  type('FETCH_AWAITING_FIAT_WITHDRAWAL_SUCCESS'),
);
export const fetchAwaitingFiatWithdrawalError = action<{ error: string }>(type('FETCH_AWAITING_FIAT_WITHDRAWAL_ERROR'));

/** Takes one over: it becomes a trade between the two. */
export const createTradeWithFiatWithdrawal = action<PickedFiatWithdrawal>(type('CREATE_TRADE_WITH_FIAT_WITHDRAWAL'));
export const createTradeWithFiatWithdrawalError = action<{ error: string }>(
  type('CREATE_TRADE_WITH_FIAT_WITHDRAWAL_ERROR'),
);
