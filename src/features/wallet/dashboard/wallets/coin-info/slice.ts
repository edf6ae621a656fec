/*
 * Keeps the coin list and the message of the last failed load, and offers both to the views.
 */
import { useSelector } from 'react-redux';
import { defineSlice, type RootState } from '@/core/store';
import { fetchCoinsListInfo, fetchCoinsListInfoError, fetchCoinsListInfoSuccess } from './actions';
import type { CoinInfoRecord } from './records';

export const coinsListInfoSlice = defineSlice({
  key: 'coinsListInfo',
  initial: { coinsListInfo: [] as CoinInfoRecord[], error: null as string | null },
  on: on => {
    // Starting a load clears the old error but keeps the coins, so a list already drawn does not
    // disappear while it is fetched again.
    on(fetchCoinsListInfo, state => ({ ...state, error: null }));
    on(fetchCoinsListInfoSuccess, (state, { coins_info }) => ({ ...state, coinsListInfo: coins_info }));
    // A failure leaves the older coins in place as well.
    on(fetchCoinsListInfoError, (state, { message }) => ({ ...state, error: message }));
  },
});

/**
 * Hands out the stored array itself. `CoinInfoSelection` resets its choice when that reference
 * changes, so a copy made here would reset it on each render.
 */
export const useCoinsListInfo = () => useSelector((state: RootState) => coinsListInfoSlice.select(state).coinsListInfo);
export const selectCoinsListInfoError = (state: RootState) => coinsListInfoSlice.select(state).error;
