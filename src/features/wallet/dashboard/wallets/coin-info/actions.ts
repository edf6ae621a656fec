/*
 * Defines the request for the coin list and its two outcomes under one prefix; the routine answers
 * the request with one of the other two.
 */
import { action } from '@/core/store/action';
import type { CoinInfoRecord } from './records';

const type = (name: string) => `vantorix/coinInfo/${name}`;

export const fetchCoinsListInfo = action(type('FETCH_COINS_LIST_INFO'));
export const fetchCoinsListInfoSuccess = action<{ coins_info: CoinInfoRecord[] }>(
  type('FETCH_COINS_LIST_INFO_SUCCESS'),
);
export const fetchCoinsListInfoError = action<{ message: string }>(type('FETCH_COINS_LIST_INFO_ERROR'));
