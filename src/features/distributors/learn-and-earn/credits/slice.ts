/*
 * Keeps the earned list, the spent list and the progress of a swap. Every handler replaces the
 * whole state of its slice, so nothing of an earlier attempt, such as an old error, lingers beside
 * a new result.
 */
import { defineSlice, type RootState } from '@/core/store';
import { type CreditListActions, fetchListEarnedCredits, fetchListSpentCredits, swapCredits } from './actions';
import type { LaeCredit } from './records';

interface CreditList {
  /** Absent until they have come. */
  laeCredits?: LaeCredit[];
  /**
   * Set after a failed request, and then without `laeCredits`.
   */
  error?: string;
}

const creditList = (key: string, { request, requestSuccess, requestError }: CreditListActions) =>
  defineSlice<CreditList>({
    key,
    initial: {},
    on: on => {
      // Back to empty, which the list shows as loading; a retry goes from `{ error }` through `{}`
      // to `{ laeCredits }`.
      on(request, () => ({}));
      on(requestSuccess, (_, { lae_credits }) => ({ laeCredits: lae_credits }));
      on(requestError, (_, { error }) => ({ error }));
    },
    resetAtLogout: true,
  });

/** How the user got points, and what they were given away for. */
export const creditProgram = creditList('creditProgram', fetchListEarnedCredits);
export const creditProgramDetails = creditList('creditProgramDetails', fetchListSpentCredits);

/**
 * `status` is absent before the first swap and while one is running.
 */
export const creditProgramSwap = defineSlice<{ status?: 'success' | 'error'; loading: boolean }>({
  key: 'creditProgramSwap',
  initial: { loading: false },
  on: on => {
    // Dropping the old status matters: a second success is then a change again, and the form,
    // which watches for that change, empties its field each time.
    on(swapCredits.request, () => ({ loading: true }));
    on(swapCredits.requestSuccess, () => ({ loading: false, status: 'success' }));
    on(swapCredits.requestError, () => ({ loading: false, status: 'error' }));
  },
  resetAtLogout: true,
});

export const selectSubmitSwapCreditStatus = (state: RootState) => creditProgramSwap.select(state).status;
export const selectSubmitSwapCreditLoading = (state: RootState) => creditProgramSwap.select(state).loading;
