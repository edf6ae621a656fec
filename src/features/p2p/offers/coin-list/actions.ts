/*
 * Declares the actions by which the coin list popup asks for its data and the saga reports back,
 * under a common prefix that keeps their types apart from those of other features.
 */
import { action } from '@/core/store/action';
import type { CoinListPopupData } from './records';

export { setLastSelectedCoin } from '@/core/last-coin/actions';

const type = (name: string) => `vantorix/coin-list-popup/${name}`;

/** The payload narrows what is asked for, such as to a country. */
export const fetchCoinListPopupData = action<{ country_code?: string } | undefined>(type('FETCH_COIN_LIST_POPUP_DATA'));
export const fetchCoinListPopupDataSuccess = action<{ coinListPopupData: CoinListPopupData }>(
  type('FETCH_COIN_LIST_POPUP_DATA_SUCCESS'),
);
export const fetchCoinListPopupDataError = action<{ message: string }>(type('FETCH_COIN_LIST_POPUP_DATA_ERROR'));
