/*
 * Records how far the loading has come and what it brought.
 */
import { defineSlice } from '@/core/store';
import { fetchProductWidget } from './actions';
import type { ProductWidgetData } from './records';

interface ProductWidgetState {
  loading: boolean;
  error: string | null;
  productWidget: Partial<ProductWidgetData>;
}

const initial: ProductWidgetState = { loading: false, error: null, productWidget: {} };

export const productWidgetSlice = defineSlice({
  key: 'productWidget',
  initial,
  on: on => {
    // Keeps the previous data, so a reload does not take the current product away.
    on(fetchProductWidget.request, state => ({ ...state, loading: true, error: null }));
    on(fetchProductWidget.requestSuccess, (_, { data }) => ({ ...initial, productWidget: data }));
    // Starts from initial, so a failure also drops data loaded earlier.
    on(fetchProductWidget.requestError, (_, { error }) => ({ ...initial, error: error.message }));
  },
});
