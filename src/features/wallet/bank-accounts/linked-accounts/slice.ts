/*
 * Keeps the accounts that are verified and whose consent holds, filtered once when the answer
 * arrives. A new load empties the list first and a failed one leaves it empty, so accounts from an
 * earlier answer don't linger.
 */
import { defineSlice } from '@/core/store';
import { loadP2pBanks, loadP2pBanksError, loadP2pBanksSuccess } from './actions';
import type { P2pBankingClient } from './records';

interface P2pBankingState {
  loading: boolean;
  error?: string;
  /** Only those that can take payments. */
  clients: P2pBankingClient[];
}

export const p2pBankingSlice = defineSlice<P2pBankingState>({
  key: 'p2pBanking',
  initial: { loading: false, clients: [] },
  on: on => {
    on(loadP2pBanks, () => ({ loading: true, clients: [] }));
    on(loadP2pBanksSuccess, (_, { clients }) => ({
      loading: false,
      clients: clients.filter(({ status, otp_activated }) => status === 'verified' && otp_activated),
    }));
    on(loadP2pBanksError, (_, { error }) => ({ loading: false, error, clients: [] }));
  },
  resetAtLogout: true,
});
