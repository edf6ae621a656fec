import { HISTORY_TYPES } from '../histories';

/** What a wallet's latest entries can be: its histories, or deposits and withdrawals together. */
export const COIN_HISTORY_TYPES = { ...HISTORY_TYPES, depositWithdrawal: 'DEPOSIT_WITHDRAWAL' } as const;
export const COIN_HISTORY_TYPE_DEPOSIT_WITHDRAWAL = COIN_HISTORY_TYPES.depositWithdrawal;
export type CoinHistoryType = (typeof COIN_HISTORY_TYPES)[keyof typeof COIN_HISTORY_TYPES];

export const LIMIT_COIN_HISTORY_ITEMS = 30;
