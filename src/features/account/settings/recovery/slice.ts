/*
 * Keeps what the recovery form shows while it loads and sends. Loading has no flag of its own: no
 * text and no error means that the text is on its way.
 */
import { defineSlice } from '@/core/store';
import {
  loadInstruction,
  loadInstructionError,
  loadInstructionSuccess,
  requestRemoval,
  requestRemovalFinish,
} from './actions';

export const recovery = defineSlice({
  key: 'accountRecovery',
  initial: {
    /** What is written on the sheet. */
    handWrittenContent: null as string | null,
    /** That could not be loaded. */
    error: false,
    submitting: false,
  },
  on: on => {
    // Dropping the old text as well brings back the skeleton and keeps an outdated text from being
    // sent.
    on(loadInstruction, state => ({ ...state, handWrittenContent: null, error: false }));
    on(loadInstructionSuccess, (state, handWrittenContent) => ({ ...state, handWrittenContent }));
    on(loadInstructionError, state => ({ ...state, error: true }));
    on(requestRemoval, state => ({ ...state, submitting: true }));
    on(requestRemovalFinish, state => ({ ...state, submitting: false }));
  },
  resetAtLogout: true,
});
