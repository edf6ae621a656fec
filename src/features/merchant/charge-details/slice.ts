import { defineSlice } from '@/core/store';
import type { MerchantCharge } from '../payment/records';
import { loadMerchantCharge, loadMerchantChargeError, loadMerchantChargeSuccess, merchantChargeHeard } from './actions';

export const merchantChargeDetails = defineSlice({
  key: 'merchantChargeDetails',
  initial: { merchantCharge: null as MerchantCharge | null, error: null as string | null },
  on: on => {
    on(loadMerchantCharge, () => ({ merchantCharge: null, error: null }));
    on(loadMerchantChargeSuccess, (_, { data }) => ({ merchantCharge: data, error: null }));
    on(loadMerchantChargeError, (state, { message }) => ({ ...state, error: message }));
    on(merchantChargeHeard, (state, charge) =>
      charge.id === state.merchantCharge?.id ? { ...state, merchantCharge: charge } : state,
    );
  },
  resetAtLogout: true,
});
