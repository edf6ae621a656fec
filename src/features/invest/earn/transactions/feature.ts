import { type Feature, untilLogout } from '@/core/store';
import { watchEarnDeposits, watchEarnWithdrawals } from './routine';
import { earnDeposits, earnWithdrawals } from './slice';

export const earnTransactionsFeature: Feature = {
  slices: [earnDeposits, earnWithdrawals],
  routines: { earnDeposits: untilLogout(watchEarnDeposits), earnWithdrawals: untilLogout(watchEarnWithdrawals) },
};
