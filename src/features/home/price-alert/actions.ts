/*
 * Names the messages by which the price alert page, its store slice and its routine talk to each
 * other. Components dispatch the requests, such as finding coins, creating, switching or deleting;
 * most requests have matching messages for success or failure that carry the result or the reason.
 * The rates and the live updates travel the same way.
 */
import type { Amount } from '@/core/amounts';
import { action } from '@/core/store/action';
import type { AlertCoin, KeptPriceAlert, PriceAlert } from './records';

/**
 * One common prefix keeps these types apart from those of other features in the same store.
 */
const type = (name: string) => `vantorix/Home/PriceAlert/${name}`;

export const findAvailableCoins = action(type('FIND_AVAILABLE_COINS'));
export const findAvailableCoinsSuccess = action<AlertCoin[]>(type('FIND_AVAILABLE_COINS_SUCCESS'));
export const findAvailableCoinsError = action<string>(type('FIND_AVAILABLE_COINS_ERROR'));

/** The coin that the page's address asks for. */
export const findSelectedCoin = action<{ coin: string }>(type('FIND_SELECTED_COIN'));
export const setSelectedCoin = action<string>(type('SET_SELECTED_COIN'));
export const setSelectedFiat = action<string>(type('SET_SELECTED_FIAT'));

/** Looks up what the coin costs now or, for amounts in USDT, what one USDT costs. */
export const calculateFiatRate = action<{ coin: string; isForUSDTRate: boolean }>(type('CALCULATE_FIAT_RATE'));
/**
 * The rate travels with the coin and the money it was reckoned for, so it can be told apart from
 * the rate of another pair.
 */
export const setFiatRate = action<{ coin: string; fiat: string; rate: Amount }>(type('SET_FIAT_RATE'));
export const setUSDTRate = action<Amount>(type('SET_USDT_RATE'));

/** One that was deleted while it was off comes back so. */
export const createPriceAlert = action<PriceAlert & { active?: false }>(type('CREATE_PRICE_ALERT'));
export const createPriceAlertSuccess = action<KeptPriceAlert>(type('CREATE_PRICE_ALERT_SUCCESS'));
export const createPriceAlertError = action<string>(type('CREATE_PRICE_ALERT_ERROR'));

export const loadPriceAlerts = action(type('LOAD_PRICE_ALERTS'));
export const loadPriceAlertsSuccess = action<KeptPriceAlert[]>(type('LOAD_PRICE_ALERTS_SUCCESS'));
export const loadPriceAlertsError = action<string>(type('LOAD_PRICE_ALERTS_ERROR'));

/**
 * A deletion is told by id alone, in the request and in both outcomes.
 */
type OneAlert = Pick<KeptPriceAlert, 'id'>;

/**
 * Here active is the state wanted, not the one the alert has now: the row passes on the new value
 * of its switch.
 */
export const toggleActivePriceAlert = action<Pick<KeptPriceAlert, 'id' | 'active'>>(type('TOGGLE_ACTIVE'));
export const toggleActivePriceAlertError = action<Pick<KeptPriceAlert, 'id' | 'active'>>(type('TOGGLE_ACTIVE_ERROR'));
export const deletePriceAlert = action<OneAlert>(type('DELETE_PRICE_ALERT'));
export const deletePriceAlertSuccess = action<OneAlert>(type('DELETE_PRICE_ALERT_SUCCESS'));
export const deletePriceAlertError = action<OneAlert>(type('DELETE_PRICE_ALERT_ERROR'));

/** One was switched, or has fired. */
export const priceAlertUpdated = action<KeptPriceAlert>(type('PRICE_ALERT_UPDATED'));
/**
 * Sent through useLiveList by the list, which gives both to it as a pair.
 */
export const subscribePriceAlerts = action(type('SUBSCRIBE_PRICE_ALERTS'));
export const unsubscribePriceAlerts = action(type('UNSUBSCRIBE_PRICE_ALERTS'));
