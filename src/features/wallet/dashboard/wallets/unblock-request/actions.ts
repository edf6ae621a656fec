/*
 * Defines the messages between the form, the routine and the slice: a request carries picture and
 * note, an error carries its text, and the other two carry nothing.
 */
import { action } from '@/core/store/action';
import type { UnblockBalanceRequest } from './records';

const type = (name: string) => `vantorix/dashboard/wallets/unblock-request/${name}`;

export const requestUnblock = action<UnblockBalanceRequest>(type('REQUEST_UNBLOCK'));
export const requestUnblockSuccess = action(type('REQUEST_UNBLOCK_SUCCESS'));
export const requestUnblockError = action<string>(type('REQUEST_UNBLOCK_ERROR'));
/** The page was left: the next visit begins anew. */
export const closeUnblockRequest = action(type('CLOSE_UNBLOCK_REQUEST'));
