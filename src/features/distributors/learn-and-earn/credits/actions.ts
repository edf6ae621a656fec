/*
 * Names the actions for the earned list, the spent list and the swap. Each has a request that a
 * routine answers with either success or error, and the slices follow all three.
 */
import type { Amount } from '@/core/amounts';
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { LaeCredit } from './records';

/**
 * `SWAP_CREDITS__REQUEST` becomes `vantorix/mlm/credit-program/SWAP_CREDITS__REQUEST`.
 */
const type = (name: string) => `vantorix/mlm/credit-program/${name}`;

/**
 * Both lists get actions of one shape, so that one watcher and one slice factory can serve them.
 */
const listActions = (set: string) => ({
  request: action(type(`${set}__REQUEST`)),
  requestSuccess: action<{ lae_credits: LaeCredit[] }>(type(`${set}__REQUEST_SUCCESS`)),
  requestError: action<{ error: string }>(type(`${set}__REQUEST_ERROR`)),
});
export type CreditListActions = ReturnType<typeof listActions>;

export const fetchListEarnedCredits = listActions('FETCH_LIST_EARNED_CREDITS');
export const fetchListSpentCredits = listActions('FETCH_LIST_SPENT_CREDITS');

/** Turns points into the exchange's own coin. */
export const swapCredits = {
  request: action<Amount>(type('SWAP_CREDITS__REQUEST')),
  requestSuccess: action<unknown>(type('SWAP_CREDITS__REQUEST_SUCCESS')),
  requestError: action<{ error: ApiError }>(type('SWAP_CREDITS__REQUEST_ERROR')),
};
