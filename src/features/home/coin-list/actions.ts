import { action } from '@/core/store/action';
import type { CoinOrder, CoinRecord, PriceRecords } from './records';

const type = (name: string) => `vantorix/coin-list/list/${name}`;

/** Without a currency the list comes anew in the chosen one, with its prices. */
export const fetchCoinListData = action<{ fiat_currency?: string; refreshingScreen?: string } | undefined>(
  type('FETCH_COIN_LIST_DATA'),
);
export const fetchCoinListDataSuccess = action<CoinRecord[]>(type('FETCH_COIN_LIST_DATA_SUCCESS'));
export const fetchCoinListDataError = action<{ message: string }>(type('FETCH_COIN_LIST_DATA_ERROR'));

export const fetchBidAskPriceData = action<{ currency_unit: string }>(type('FETCH_BID_ASK_PRICE_DATA'));
export const fetchBidAskPriceDataSuccess = action<{ currency_unit: string; bid_ask_prices: PriceRecords }>(
  type('FETCH_BID_ASK_PRICE_DATA_SUCCESS'),
);
export const fetchBidAskPriceDataError = action<{ message: string }>(type('FETCH_BID_ASK_PRICE_DATA_ERROR'));

/** What is left out stays as it is. The same order again turns it round, and then ends it. */
export const updateFilterAndSort = action<{ filterCoin?: string; orderBy?: CoinOrder }>(type('UPDATE_FILTER_AND_SORT'));
/** Shows prices in USDT, or in the country's money again. */
export const toggleDisplayUSDT = action(type('TOGGLE_DISPLAY_USDT'));
export const coinListItemClick = action<string>(type('COIN_LIST_ITEM_CLICK'));
export const selectFiat = action<string>('vantorix/coin-list/new-coin-list/SELECT_FIAT');
