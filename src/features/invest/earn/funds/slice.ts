import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { EarnFund } from '../records';
import { loadEarnFunds, loadEarnFundsError, loadEarnFundsSuccess } from './actions';

interface EarnFundsState {
  loading: boolean;
  funds: Record<number, EarnFund> | null;
  fundIds: number[];
  meta: PagingMeta | null;
  error: string | null;
}

export const earnFundsList = defineSlice({
  key: 'earnFundsList',
  initial: { loading: false, funds: {}, fundIds: [], meta: null, error: null } as EarnFundsState,
  on: on => {
    on(loadEarnFunds, state => ({ ...state, loading: true, error: null }));
    on(loadEarnFundsSuccess, (_, { earn_funds, meta }) => ({
      loading: false,
      funds: Object.fromEntries(earn_funds.map(fund => [fund.id, fund])),
      fundIds: earn_funds.map(({ id }) => id),
      meta,
      error: null,
    }));
    on(loadEarnFundsError, (_, { message }) => ({
      loading: false,
      funds: null,
      fundIds: [],
      meta: null,
      error: message,
    }));
  },
  resetAtLogout: true,
});
