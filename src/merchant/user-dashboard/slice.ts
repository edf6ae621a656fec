/*
 * Keeps one list of charges together with the query that it answers. A load empties the list,
 * success or error ends the loading, and live updates change the list in between. Readers go
 * through the hook at the end, which compares the stored query with the one that they want.
 */
import { useSelector } from 'react-redux';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { MerchantCharge } from '@/merchant/payment/records';
import {
  loadMerchantCharges,
  loadMerchantChargesError,
  loadMerchantChargesSuccess,
  updateMerchantCharge,
} from './actions';
import type { ChargeListQuery } from './records';

interface UserDashboardState {
  /** What the list was asked for. */
  query?: ChargeListQuery;
  merchantCharges: MerchantCharge[];
  loading: boolean;
  meta?: PagingMeta;
  error: string | null;
}

/**
 * It has no query and no meta: spread over the state, it clears list and error but leaves the
 * earlier meta until success replaces it.
 */
const onItsWay: UserDashboardState = { merchantCharges: [], loading: true, error: null };

export const paymentGatewayUserDashboard = defineSlice({
  key: 'paymentGatewayUserDashboard',
  initial: onItsWay,
  on: on => {
    on(loadMerchantCharges, (state, query) => ({ ...state, ...onItsWay, query }));
    on(loadMerchantChargesSuccess, (state, { data: { merchant_charges, meta } }) => ({
      ...state,
      merchantCharges: merchant_charges,
      meta,
      loading: false,
    }));
    on(loadMerchantChargesError, (state, { message }) => ({ ...state, loading: false, error: message }));
    on(updateMerchantCharge, (state, { charge, perpective }) => {
      const { merchantCharges: known, query, loading } = state;
      if (known.some(({ ref }) => ref === charge.ref))
        // It stays where it is, whatever it is now: its reader sees what became of it.
        return { ...state, merchantCharges: known.map(one => (one.ref === charge.ref ? charge : one)) };
      // A charge not yet listed is added only if the finished list would show it at the top. A
      // query without a page counts as page 1; on page 2 the test 2 === 1 fails and the state
      // stays as it is. For payers the category does not matter.
      const isWanted =
        !loading &&
        charge.status === query?.status &&
        perpective === query.perpective &&
        (perpective === 'payer' || charge.category === query.category) &&
        (query.page ?? 1) === 1;
      return isWanted ? { ...state, merchantCharges: [charge, ...known] } : state;
    });
  },
  resetAtLogout: true,
});

/** Payments and invoices take turns in the store: neither list ever shows what belongs to the other. */
export function useChargeList({ perpective, status }: Pick<ChargeListQuery, 'perpective' | 'status'>) {
  const found = useSelector(paymentGatewayUserDashboard.select);
  // A list fetched for another view is answered with the loading state until this view's own load
  // has begun.
  const isWanted = found.query?.perpective === perpective && found.query.status === status;
  return isWanted ? found : onItsWay;
}
