/*
 * Defines the three actions of a handbook request; type('REQUEST') gives
 * vantorix/handbook/downloadCryptoHandbook__REQUEST, and a failure carries its message as the
 * payload.
 */
import { action } from '@/core/store/action';
import type { HandbookRequest } from './records';

const type = (name: string) => `vantorix/handbook/downloadCryptoHandbook__${name}`;

export const downloadCryptoHandbook = {
  request: action<HandbookRequest>(type('REQUEST')),
  requestSuccess: action(type('REQUEST_SUCCESS')),
  requestFailure: action<string>(type('REQUEST_FAILURE')),
};
