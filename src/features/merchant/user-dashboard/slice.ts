import { useSelector } from 'react-redux';
import type { PagingMeta } from '@/core/location/records';
import { type ActionOf, defineSlice } from '@/core/store';
import { withNews } from '../charge-news';
import type { MerchantCharge } from '../payment/records';
import {
  loadMerchantCharges,
  loadMerchantChargesError,
  loadMerchantChargesSuccess,
  updateMerchantCharge,
} from './actions';
import type { ChargeListQuery } from './records';

type News = ActionOf<typeof updateMerchantCharge>['payload'];

interface UserDashboardState {
  /** What the list was asked for. */
  query?: ChargeListQuery;
  merchantCharges: MerchantCharge[];
  loading: boolean;
  meta?: PagingMeta;
  error: string | null;
  /** What was heard while the list was on its way: its answer may be older. */
  news: News[];
}

const onItsWay: UserDashboardState = { merchantCharges: [], loading: true, error: null, news: [] };

/** What is neither paid nor over is in progress, whichever step it has reached. */
const tabOf = ({ status }: MerchantCharge) => (status === 'completed' || status === 'cancelled' ? status : 'pending');

const belongs = ({ charge, perpective }: News, query?: ChargeListQuery) =>
  tabOf(charge) === query?.status &&
  perpective === query.perpective &&
  (perpective === 'payer' || charge.category === query.category);

/** What is in the list stays there, whatever it is now: its reader sees what became of it. */
function hear(state: UserDashboardState, news: News): UserDashboardState {
  const { merchantCharges: known, meta, query } = state;
  const isKnown = known.some(({ ref }) => ref === news.charge.ref);
  return isKnown || belongs(news, query) ? { ...state, merchantCharges: withNews(known, news.charge, meta) } : state;
}

export const paymentGatewayUserDashboard = defineSlice({
  key: 'paymentGatewayUserDashboard',
  initial: onItsWay,
  on: on => {
    on(loadMerchantCharges, (state, query) => ({ ...state, ...onItsWay, query }));
    on(loadMerchantChargesSuccess, (state, { data: { merchant_charges: merchantCharges, meta } }) =>
      state.news.reduce(hear, { ...state, merchantCharges, meta, loading: false, news: [] }),
    );
    on(loadMerchantChargesError, (state, { message }) => ({ ...state, loading: false, error: message }));
    on(updateMerchantCharge, (state, news) =>
      state.loading ? { ...state, news: [...state.news, news] } : hear(state, news),
    );
  },
  resetAtLogout: true,
});

/** Payments and invoices take turns in the store: neither list ever shows what belongs to the other. */
export function useChargeList({ perpective, status }: Pick<ChargeListQuery, 'perpective' | 'status'>) {
  const found = useSelector(paymentGatewayUserDashboard.select);
  const isWanted = found.query?.perpective === perpective && found.query.status === status;
  return isWanted ? found : onItsWay;
}
