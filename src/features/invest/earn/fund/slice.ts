import { defineSlice } from '@/core/store';
import type { EarnFund } from '../records';
import { loadEarnFundDetails, loadEarnFundDetailsError, loadEarnFundDetailsSuccess } from './actions';

export const earnFundDetails = defineSlice({
  key: 'earnFundDetails',
  initial: { fund: null as EarnFund | null, error: null as string | null },
  on: on => {
    on(loadEarnFundDetails, state => ({ ...state, error: null }));
    on(loadEarnFundDetailsSuccess, (_, fund) => ({ fund, error: null }));
    on(loadEarnFundDetailsError, (state, { message }) => ({ ...state, error: message }));
  },
  resetAtLogout: true,
});
