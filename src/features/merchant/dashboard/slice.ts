import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import { withNews } from '../charge-news';
import type { MerchantCharge } from '../payment/records';
import type { MerchantProduct } from '../products/records';
import {
  loadMerchantCharges,
  loadMerchantChargesSuccess,
  loadMerchantListError,
  loadMerchantProducts,
  loadMerchantProductsSuccess,
  merchantChargeChanged,
  setSelectedTimeline,
} from './actions';
import type { Timeline } from './records';

interface MerchantDashboardState {
  merchantCharges: MerchantCharge[];
  merchantProducts: MerchantProduct[];
  /** Of the list that was loaded last. */
  meta?: PagingMeta;
  loading: boolean;
  error: string | null;
  selectedTimeline: Timeline;
  /** What was heard while the list was on its way: its answer may be older. */
  news: MerchantCharge[];
}

const initial: MerchantDashboardState = {
  merchantCharges: [],
  merchantProducts: [],
  loading: true,
  error: null,
  selectedTimeline: '7d',
  news: [],
};

/** The list has every payment of its time: what is older than all of them is of another time, or of another page. */
function hear(charges: MerchantCharge[], news: MerchantCharge, meta?: PagingMeta) {
  const isOfThatTime = charges.some(one => one.created_at_timestamp <= news.created_at_timestamp);
  return isOfThatTime || charges.length === 0 ? withNews(charges, news, meta) : charges;
}

/** What a merchant received, and what they sell. */
export const merchantDashboard = defineSlice({
  key: 'merchantDashboard',
  initial,
  on: on => {
    on(loadMerchantCharges, state => ({ ...state, merchantCharges: [], loading: true, error: null, news: [] }));
    on(loadMerchantChargesSuccess, (state, { data: { merchant_charges, meta } }) => ({
      ...state,
      merchantCharges: state.news.reduce((charges, one) => hear(charges, one, meta), merchant_charges),
      meta,
      loading: false,
    }));
    on(loadMerchantProducts, state => ({ ...state, merchantProducts: [], loading: true, error: null }));
    on(loadMerchantProductsSuccess, (state, { data: { merchant_products, meta } }) => ({
      ...state,
      merchantProducts: merchant_products,
      meta,
      loading: false,
    }));
    on(loadMerchantListError, (state, { message }) => ({ ...state, loading: false, error: message }));
    on(setSelectedTimeline, (state, { selectedTimeline }) => ({ ...state, selectedTimeline }));
    on(merchantChargeChanged, (state, charge) =>
      state.loading
        ? { ...state, news: [...state.news, charge] }
        : { ...state, merchantCharges: hear(state.merchantCharges, charge, state.meta) },
    );
  },
  resetAtLogout: true,
});
