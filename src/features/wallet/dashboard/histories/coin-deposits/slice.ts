import { add, getDepositFee, subtract } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import { loadCoinDeposits, loadDepositError, loadDepositSuccess, onUpdateDeposit } from './actions';
import { isUnderWay } from './isUnderWay';
import type { CoinDeposit } from './records';
import { isTooSmall, layerOf } from './smallDeposits';

/** The coin, and perhaps the one address, whose deposits a list shows. */
export interface Wanted {
  coinCurrency: string;
  address?: string;
}

interface CoinDepositState {
  /** News of other coins and addresses come on the same channel. */
  of?: Wanted;
  loading: boolean;
  error: string | null;
  depositIds: number[];
  deposits: Record<string, CoinDeposit | undefined>;
  /** What was told while a list was on its way: that list may be from before. */
  heard: CoinDeposit[];
  meta?: PagingMeta;
}

const nothing = { depositIds: [], deposits: {}, heard: [] };

const isOf = ({ of }: CoinDepositState, { coinCurrency, address }: Wanted) =>
  of?.coinCurrency === coinCurrency && of.address === address;

const belongs = ({ of }: CoinDepositState, { coin_currency, coin_address }: CoinDeposit) =>
  coin_currency === of?.coinCurrency && (!of.address || coin_address === of.address);

function withNews(state: CoinDepositState, deposit: CoinDeposit): CoinDepositState {
  if (!belongs(state, deposit)) return state;
  const { depositIds: ids, deposits, meta } = state;
  const isKnown = ids.includes(deposit.id);
  // Further pages hold what is older.
  const isFirstPage = (meta?.current_page ?? 1) === 1;
  if (!isKnown && !(isFirstPage && deposit.id > (ids[0] ?? 0))) return state;
  return {
    ...state,
    depositIds: isKnown ? ids : [deposit.id, ...ids].slice(0, meta?.per_page),
    deposits: { ...deposits, [deposit.id]: deposit },
  };
}

export const coinDepositHistory = defineSlice({
  key: 'coinDepositHistory',
  initial: { loading: false, error: null, ...nothing } as CoinDepositState,
  on: on => {
    on(loadCoinDeposits, (state, { coinCurrency, address }) => ({
      ...(isOf(state, { coinCurrency, address }) ? state : nothing),
      of: { coinCurrency, address },
      heard: [],
      loading: true,
      error: null,
    }));
    on(loadDepositSuccess, (state, { coin_deposits, meta }) =>
      state.heard.reduce(withNews, {
        ...state,
        loading: false,
        depositIds: coin_deposits.map(({ id }) => id),
        deposits: Object.fromEntries(coin_deposits.map(one => [one.id, one])),
        heard: [],
        meta,
      }),
    );
    on(loadDepositError, (state, { message = '' }) => ({ ...state, ...nothing, loading: false, error: message }));
    on(onUpdateDeposit, (state, deposit) => ({
      ...withNews(state, deposit),
      heard: state.loading ? [...state.heard, deposit] : [],
    }));
  },
  resetAtLogout: true,
});

const onItsWay: CoinDepositState = { ...nothing, loading: true, error: null };

/** A list that begins finds in the store what another one has left there. */
export function selectCoinDeposits(state: RootState, wanted: Wanted) {
  const found = coinDepositHistory.select(state);
  return isOf(found, wanted) ? found : onItsWay;
}

const arriving = (state: RootState, wanted: Wanted) =>
  Object.values(selectCoinDeposits(state, wanted).deposits).flatMap(one =>
    one && isUnderWay(one.status) && !isTooSmall(one) ? [one] : [],
  );

/** How much is on its way there, as far as a list of that address has been loaded. */
export const selectArrivingAmount = (state: RootState, wanted: Wanted) =>
  arriving(state, wanted).reduce((sum, one) => add(sum, one.coin_amount), 0);
/** What the wallet gets of it: each deposit pays its network's fee. */
export const selectAmountToCome = (state: RootState, wanted: Wanted) =>
  arriving(state, wanted).reduce((sum, one) => {
    const fee = getDepositFee(one.coin_currency, layerOf(one));
    return add(sum, Math.max(0, subtract(one.coin_amount, fee)));
  }, 0);
export const selectCoinDeposit = (state: RootState, id: number) => coinDepositHistory.select(state).deposits[id];
