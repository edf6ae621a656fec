/*
 * Names the steps of one request: a submit carries the record, the saga answers with success or an
 * error text, and the slice reduces them.
 */
import { action } from '@/core/store/action';
import type { ChatRequestRecord } from './records';

const type = (name: string) => `vantorix/chat-request/${name}`;

export const submitRequest = action<ChatRequestRecord>(type('SUBMIT_REQUEST'));
export const submitRequestSuccess = action(type('SUBMIT_REQUEST_SUCCESS'));
export const submitRequestError = action<{ errorMessage: string }>(type('SUBMIT_REQUEST_ERROR'));
/** What came of the request has been read. */
export const closeMessage = action(type('CLOSE_MESSAGE'));
