import { action } from '@/core/store/action';
import type { CrossCountryTradeForm, CrossCountryTradeRequest } from './records';

const type = (name: string) => `vantorix/CrossCountryTradeRequest/${name}`;

/** Asks to be cleared for a country, and then leads to the page that tells the answer. */
export const submitCrossCountryTradeRequest = action<CrossCountryTradeForm>(type('SUBMIT'));
export const submitCrossCountryTradeRequestSuccess = action(type('SUBMIT_SUCCESS'));
export const submitCrossCountryTradeRequestError = action(type('SUBMIT_ERROR'));

export const loadCrossCountryTradeRequest = action(type('LOAD'));
/** Nobody has asked yet when `request` is null. */
export const loadCrossCountryTradeRequestSuccess = action<{ request: CrossCountryTradeRequest | null }>(
  type('LOAD_SUCCESS'),
);
export const loadCrossCountryTradeRequestError = action<{ error: unknown }>(type('LOAD_ERROR'));

/** Something about the request has changed. */
export const updateCrossCountryTradeRequest = action<{ crossCountryTradeRequest: CrossCountryTradeRequest }>(
  type('UPDATE'),
);
export const subscribeCrossCountryTradeRequestChanges = action(type('SUBSCRIBE_CHANGES'));
export const unsubscribeCrossCountryTradeRequestChanges = action(type('UNSUBSCRIBE_CHANGES'));
