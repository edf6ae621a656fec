/*
 * Defines what the blacklist's page, routine and slice tell each other: fetching a page of blocked
 * traders, and unblocking one. Each request has a success and an error, and the error carries the
 * request's payload next to the message.
 */
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/settings/blacklist/${name}`;

export interface BlackListPage {
  blockings: { blockee_username: string }[];
  meta: PagingMeta;
}
type Query = { page?: number };
export interface Unblocking {
  username: string;
  /**
   * Typed as the literal false, so this request can't be used to block someone.
   */
  is_blocked: false;
}

export const getBlackList = action<Query>(type('GET_BLACKLIST'));
export const getBlackListSuccess = action<BlackListPage>(type('GET_BLACKLIST_SUCCESS'));
export const getBlackListError = action<{ msg: string; payload: Query }>(type('GET_BLACKLIST_ERROR'));

export const removeBlocking = action<Unblocking>(type('REMOVE_BLOCKING'));
/** The payload is the username. */
export const removeBlockingSuccess = action<string>(type('REMOVE_BLOCKING_SUCCESS'));
export const removeBlockingError = action<{ msg: string; payload: Unblocking }>(type('REMOVE_BLOCKING_ERROR'));
