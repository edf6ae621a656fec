/*
 * Defines the three actions of one load: a request without payload, then either the coins or a
 * message. The shared prefix keeps their type names apart from those of other features.
 */
import { action } from '@/core/store/action';
import type { Altcoin } from './records';

const type = (name: string) => `vantorix/altcoin/list/${name}`;

export const fetchAltcoinListData = action(type('FETCH_ALTCOIN_LIST_DATA'));
export const fetchAltcoinListDataSuccess = action<Altcoin[]>(type('FETCH_ALTCOIN_LIST_DATA_SUCCESS'));
export const fetchAltcoinListDataError = action<{ message: string }>(type('FETCH_ALTCOIN_LIST_DATA_ERROR'));
