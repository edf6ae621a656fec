/*
 * Holds the deposits of one coin, or of one of its addresses, as an ordered list of ids beside the
 * records by id. A load notes what is wanted in "of" and clears the rest; its success fills the
 * page in, and live updates are then checked against "of" before they are merged.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import { loadCoinDeposits, loadDepositError, loadDepositSuccess, onUpdateDeposit } from './actions';
import type { CoinDeposit } from './records';

interface CoinDepositState {
  /** What the list shows. News of other coins and addresses come on the same channel. */
  of?: { coinCurrency: string; address?: string };
  /**
   * True from the start of a load until its success or failure; live updates leave it alone.
   */
  loading: boolean;
  error: string | null;
  depositIds: number[];
  deposits: Record<string, CoinDeposit | undefined>;
  /**
   * Paging as the last successful load gave it; live deposits do not change it.
   */
  meta?: PagingMeta;
}

const nothing = { depositIds: [], deposits: {} };

/**
 * Before the first load there is no "of", so no deposit matches. Without an address, any deposit
 * of the coin does.
 */
const belongs = ({ of }: CoinDepositState, { coin_currency, coin_address }: CoinDeposit) =>
  coin_currency === of?.coinCurrency && (!of.address || coin_address === of.address);

export const coinDepositHistory = defineSlice({
  key: 'coinDepositHistory',
  initial: { loading: false, error: null, ...nothing } as CoinDepositState,
  on: on => {
    on(loadCoinDeposits, (_, { coinCurrency, address }) => ({
      ...nothing,
      of: { coinCurrency, address },
      loading: true,
      error: null,
    }));
    on(loadDepositSuccess, (state, { coin_deposits, meta }) => ({
      ...state,
      loading: false,
      depositIds: coin_deposits.map(({ id }) => id),
      deposits: Object.fromEntries(coin_deposits.map(one => [one.id, one])),
      meta,
    }));
    // An error without a message becomes an empty string, which still differs from the null that
    // means no failure.
    on(loadDepositError, (state, { message = '' }) => ({ ...state, loading: false, error: message }));
    // A known deposit keeps its place, a new one goes to the front: with ids [4, 3], news of 3
    // leaves [4, 3] and news of 5 gives [5, 4, 3].
    on(onUpdateDeposit, (state, deposit) => {
      if (!belongs(state, deposit)) return state;
      const { depositIds: ids, deposits } = state;
      return {
        ...state,
        depositIds: ids.includes(deposit.id) ? ids : [deposit.id, ...ids],
        deposits: { ...deposits, [deposit.id]: deposit },
      };
    });
  },
  resetAtLogout: true,
});

export const selectCoinDeposits = (state: RootState) => coinDepositHistory.select(state);
