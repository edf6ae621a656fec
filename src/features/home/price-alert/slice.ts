import { type Amount, toLowerCase } from '@/core/amounts';
import { defineSlice, type RootState } from '@/core/store';
import * as actions from './actions';
import type { AlertCoin, KeptPriceAlert } from './records';

interface PriceAlertState {
  availableCoins: AlertCoin[];
  availableCoinsError: string;
  /** The one that was asked for, whether its price can be watched or not. */
  coin: string;
  selectedFiat: string;
  /** What which coin cost in which money: a rate counts only for the two that it was looked up for. */
  fiatRate?: { coin: string; fiat: string; rate: Amount };
  /** US dollars for one USDT. */
  usdtRate: Amount;
  creating: boolean;
  createError: string;
  /** Newest first; absent until they are loaded. */
  alerts?: KeptPriceAlert[];
  alertsError: string;
  /** The last one that was deleted, until something else is done: it can be had back. */
  deleted?: KeptPriceAlert;
  /** Alerts that are being switched or deleted. */
  busyIds: number[];
}

const DEFAULT_COIN = 'btc';

const initial: PriceAlertState = {
  availableCoins: [],
  availableCoinsError: '',
  coin: DEFAULT_COIN,
  selectedFiat: '',
  usdtRate: 0,
  creating: false,
  createError: '',
  alertsError: '',
  busyIds: [],
};

const withAlert = (state: PriceAlertState, id: number, facts: Partial<KeptPriceAlert>): PriceAlertState => ({
  ...state,
  alerts: state.alerts?.map(alert => (alert.id === id ? { ...alert, ...facts } : alert)),
});
const begin = (state: PriceAlertState, id: number) => ({ ...state, busyIds: [...state.busyIds, id] });
const end = (state: PriceAlertState, id: number) => ({ ...state, busyIds: state.busyIds.filter(one => one !== id) });
const choose = (state: PriceAlertState, coin: string) => ({ ...state, coin: toLowerCase(coin), createError: '' });

export const priceAlertSlice = defineSlice({
  key: 'priceAlert',
  initial,
  on: on => {
    on(actions.findAvailableCoins, state => ({ ...state, availableCoinsError: '', deleted: undefined }));
    on(actions.findAvailableCoinsSuccess, (state, availableCoins) => ({ ...state, availableCoins }));
    on(actions.findAvailableCoinsError, (state, availableCoinsError) => ({ ...state, availableCoinsError }));

    on(actions.findSelectedCoin, (state, { coin }) => choose(state, coin));
    on(actions.setSelectedCoin, choose);
    on(actions.setSelectedFiat, (state, fiat) => ({ ...state, selectedFiat: toLowerCase(fiat) }));
    on(actions.setFiatRate, (state, fiatRate) => ({ ...state, fiatRate }));
    on(actions.setUSDTRate, (state, usdtRate) => ({ ...state, usdtRate }));

    on(actions.createPriceAlert, state => ({ ...state, creating: true, createError: '' }));
    on(actions.createPriceAlertSuccess, (state, alert) => ({
      ...state,
      creating: false,
      deleted: undefined,
      alerts: [alert, ...(state.alerts ?? []).filter(({ id }) => id !== alert.id)],
    }));
    on(actions.createPriceAlertError, (state, createError) => ({ ...state, creating: false, createError }));

    on(actions.loadPriceAlerts, state => ({ ...state, alertsError: '' }));
    on(actions.loadPriceAlertsSuccess, (state, alerts) => ({ ...state, alerts }));
    on(actions.loadPriceAlertsError, (state, alertsError) => ({ ...state, alertsError }));

    on(actions.toggleActivePriceAlert, (state, { id, active }) => begin(withAlert(state, id, { active }), id));
    on(actions.toggleActivePriceAlertError, (state, { id, active }) => end(withAlert(state, id, { active }), id));
    on(actions.priceAlertUpdated, (state, alert) => end(withAlert(state, alert.id, alert), alert.id));
    on(actions.deletePriceAlert, (state, { id }) => begin(state, id));
    on(actions.deletePriceAlertSuccess, (state, { id }) => ({
      ...end(state, id),
      deleted: state.alerts?.find(alert => alert.id === id),
      alerts: state.alerts?.filter(alert => alert.id !== id),
    }));
    on(actions.deletePriceAlertError, (state, { id }) => end(state, id));
  },
  resetAtLogout: true,
});

const select = priceAlertSlice.select;

/** An address may name anything: where no alert can be made for it, the page is about the usual coin. */
export function selectSelectedCoin(state: RootState) {
  const { coin, availableCoins } = select(state);
  const isAvailable = availableCoins.length === 0 || availableCoins.some(({ currency }) => currency === coin);
  return isAvailable ? coin : DEFAULT_COIN;
}
export const selectSelectedFiat = (state: RootState) => select(state).selectedFiat;

/** 0 until it is known. */
export function selectFiatRate(state: RootState): Amount {
  const { fiatRate } = select(state);
  const isOfForm = fiatRate?.coin === selectSelectedCoin(state) && fiatRate.fiat === selectSelectedFiat(state);
  return isOfForm ? fiatRate.rate : 0;
}
export const selectUSDTRate = (state: RootState) => select(state).usdtRate;
export const selectCreatingNewPriceAlert = (state: RootState) => select(state).creating;
export const selectNewPriceAlertError = (state: RootState) => select(state).createError;
