import { useSelector } from 'react-redux';
import {
  loadEarnDeposits,
  loadEarnWithdrawals,
  subscribeEarnDepositsUpdates,
  subscribeEarnWithdrawalsUpdates,
  unsubscribeEarnDepositsUpdates,
  unsubscribeEarnWithdrawalsUpdates,
} from './actions';
import { earnDeposits, earnWithdrawals } from './slice';

/** Deposits and withdrawals are lists of the same kind of entry: one screen draws either. */
export const kinds = {
  deposit: {
    load: loadEarnDeposits,
    subscribe: subscribeEarnDepositsUpdates,
    unsubscribe: unsubscribeEarnDepositsUpdates,
    useEntries() {
      const { deposits, depositIds, ...list } = useSelector(earnDeposits.select);
      return { ...list, entries: depositIds.flatMap(id => deposits[id] ?? []) };
    },
  },
  withdrawal: {
    load: loadEarnWithdrawals,
    subscribe: subscribeEarnWithdrawalsUpdates,
    unsubscribe: unsubscribeEarnWithdrawalsUpdates,
    useEntries() {
      const { withdrawals, withdrawalIds, ...list } = useSelector(earnWithdrawals.select);
      return { ...list, entries: withdrawalIds.flatMap(id => withdrawals[id] ?? []) };
    },
  },
};
export type Kind = keyof typeof kinds;
