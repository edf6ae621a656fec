import { action } from '@/core/store/action';
import type { LendingReserve, LendingType } from './records';

const type = (name: string) => `vantorix/lending/assetList/${name}`;

/** Loads the coins of the pool, with their rates. */
export const loadLendingReserves = action<{ refreshingScreen?: string } | undefined>(type('LOAD_LENDING_RESERVES'));
export const loadLendingReservesSuccess = action<LendingReserve[]>(type('LOAD_LENDING_RESERVES_SUCCESS'));
export const loadLendingReservesError = action<string>(type('LOAD_LENDING_RESERVES_ERROR'));

/** What somebody came for: the list shows its rates, and the form begins with it. */
export const setLendingActiveTab = action<LendingType>(type('SET_LENDING_ACTIVE_TAB'));
/** The coin that the form is about. */
export const setLendingCurrency = action<string>(type('SET_LENDING_CURRENCY'));
/** The same order again turns it round. */
export const updateFilterAndSort = action<{ orderBy?: string; filterCoin?: string }>(type('UPDATE_FILTER_AND_SORT'));
