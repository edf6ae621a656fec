import { defineSlice } from '@/core/store';
import {
  actionIsOver,
  cancelActionConfirmation,
  cancelActionConfirmationEnd,
  getAction,
  getActionError,
  getActionSuccess,
  setTrustThisDevice,
  submitAction,
  submitActionError,
  submitActionSuccess,
} from './actions';
import type { ActionConfirmation } from './records';

interface ActionConfirmationsState {
  gettingAction: boolean;
  submitting: boolean;
  /** The servers are asked to take the action back. */
  cancelling: boolean;
  actionConfirmation: ActionConfirmation | null;
  /** Why the last code was refused. */
  refusal?: string;
  /** The last one could not be loaded. */
  error: boolean;
  /** There is nothing to confirm any more. */
  isOver: boolean;
  /** Holds from one confirmation to the next, until the logout. */
  trustThisDevice: boolean;
}

export const actionConfirmationsSlice = defineSlice({
  key: 'actionConfirmations',
  initial: {
    gettingAction: false,
    submitting: false,
    cancelling: false,
    actionConfirmation: null,
    error: false,
    isOver: false,
    trustThisDevice: false,
  } as ActionConfirmationsState,
  on: on => {
    on(getAction, state => ({
      ...state,
      gettingAction: true,
      actionConfirmation: null,
      refusal: undefined,
      error: false,
      isOver: false,
    }));
    on(getActionSuccess, (state, actionConfirmation) => ({ ...state, gettingAction: false, actionConfirmation }));
    on(getActionError, state => ({ ...state, gettingAction: false, error: true }));
    on(actionIsOver, state => ({ ...state, isOver: true }));
    on(submitAction, state => ({ ...state, submitting: true, refusal: undefined }));
    // The answer can hold what is shown once, such as a new key: nothing of it stays here.
    on(submitActionSuccess, ({ actionConfirmation, ...state }) => ({
      ...state,
      submitting: false,
      actionConfirmation: actionConfirmation && { ...actionConfirmation, status: 'confirmed' },
    }));
    on(submitActionError, (state, refusal) => ({ ...state, submitting: false, refusal }));
    on(cancelActionConfirmation, state => ({ ...state, cancelling: true }));
    on(cancelActionConfirmationEnd, state => ({ ...state, cancelling: false }));
    on(setTrustThisDevice, (state, trustThisDevice) => ({ ...state, trustThisDevice }));
  },
  resetAtLogout: true,
});
