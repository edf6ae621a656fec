import { action } from '@/core/store/action';
import type { AltcoinOrder, AltcoinRecord } from './records';

const type = (name: string) => `vantorix/altcoin/list/${name}`;

export const fetchAltcoinListData = action<{ refreshingScreen?: string } | undefined>(type('FETCH_ALTCOIN_LIST_DATA'));
export const fetchAltcoinListDataSuccess = action<AltcoinRecord[]>(type('FETCH_ALTCOIN_LIST_DATA_SUCCESS'));
export const fetchAltcoinListDataError = action<{ message: string }>(type('FETCH_ALTCOIN_LIST_DATA_ERROR'));
/** What is left out stays as it is. The same order again turns it round. */
export const updateFilterAndSort = action<{ filterCoin?: string; orderBy?: AltcoinOrder }>(
  type('UPDATE_FILTER_AND_SORT'),
);
