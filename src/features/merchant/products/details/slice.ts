import { defineSlice } from '@/core/store';
import type { MerchantProduct } from '../records';
import { loadMerchantProduct, loadMerchantProductError, loadMerchantProductSuccess } from './actions';

/** The product that is looked at or changed. One that is loaded anew stays on the screen. */
export const merchantProductDetails = defineSlice({
  key: 'merchantProductDetails',
  initial: { merchantProduct: null as MerchantProduct | null, error: null as string | null },
  on: on => {
    on(loadMerchantProduct, ({ merchantProduct }, { id }) => ({
      // The address holds text, the record a number.
      merchantProduct: String(merchantProduct?.id) === String(id) ? merchantProduct : null,
      error: null,
    }));
    on(loadMerchantProductSuccess, (_, { data }) => ({ merchantProduct: data, error: null }));
    on(loadMerchantProductError, (state, { message }) => ({ ...state, error: message }));
  },
  resetAtLogout: true,
});
