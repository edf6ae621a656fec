/*
 * Keeps the loaded page of earn deposits and the one of withdrawals, each in its own slice with
 * the same behaviour. A page is split into entries by id and a list of ids, so a live update
 * replaces an entry while the order of the page stays. Loading keeps the old page, success
 * replaces it, and an error empties it.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { EarnEntry } from '../records';
import {
  loadEarnDeposits,
  loadEarnDepositsError,
  loadEarnDepositsSuccess,
  loadEarnWithdrawals,
  loadEarnWithdrawalsError,
  loadEarnWithdrawalsSuccess,
  updateEarnDeposits,
  updateEarnWithdrawals,
} from './actions';

type Entries = Record<number, EarnEntry>;

/**
 * If an id occurs twice, the later entry wins here, while idsOf keeps both ids.
 */
const byId = (entries: EarnEntry[]): Entries => Object.fromEntries(entries.map(one => [one.id, one]));
const idsOf = (entries: EarnEntry[]) => entries.map(({ id }) => id);

const idle = { loading: false, meta: null as PagingMeta | null, error: null as string | null };
const noDeposits = { deposits: {} as Entries, depositIds: [] as number[] };
const noWithdrawals = { withdrawals: {} as Entries, withdrawalIds: [] as number[] };

export const earnDeposits = defineSlice({
  key: 'earnDeposits',
  initial: { ...idle, ...noDeposits },
  on: on => {
    on(loadEarnDeposits, state => ({ ...state, loading: true, error: null }));
    // Spreading idle first ends the loading state and clears an old error.
    on(loadEarnDepositsSuccess, (_, { earn_deposits: found, meta }) => ({
      ...idle,
      meta,
      deposits: byId(found),
      depositIds: idsOf(found),
    }));
    on(loadEarnDepositsError, (_, { message }) => ({ ...idle, ...noDeposits, error: message }));
    // The ids are left alone: an update for id 7 that is not on the page is stored under 7, but 7
    // does not join depositIds.
    on(updateEarnDeposits, (state, entry) => ({ ...state, deposits: { ...state.deposits, [entry.id]: entry } }));
  },
  resetAtLogout: true,
});

export const earnWithdrawals = defineSlice({
  key: 'earnWithdrawals',
  initial: { ...idle, ...noWithdrawals },
  on: on => {
    on(loadEarnWithdrawals, state => ({ ...state, loading: true, error: null }));
    on(loadEarnWithdrawalsSuccess, (_, { earn_withdrawals: found, meta }) => ({
      ...idle,
      meta,
      withdrawals: byId(found),
      withdrawalIds: idsOf(found),
    }));
    on(loadEarnWithdrawalsError, (_, { message }) => ({ ...idle, ...noWithdrawals, error: message }));
    on(updateEarnWithdrawals, (state, entry) => ({
      ...state,
      withdrawals: { ...state.withdrawals, [entry.id]: entry },
    }));
  },
  resetAtLogout: true,
});
