/*
 * Keeps the progress of the name form, driven by the three actions that the form and its routine
 * dispatch.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loginUserName, loginUserNameError, loginUserNameSuccess } from '../actions';

export const loginUsernameSlice = defineSlice({
  key: 'loginUsername',
  initial: {
    /** Why the last try failed. */
    error: null as string | null,
    submitting: false,
  },
  on: on => {
    // The old error stays during a new try; the view hides it while `submitting` is true.
    on(loginUserName, state => ({ ...state, submitting: true }));
    on(loginUserNameSuccess, () => ({ error: null, submitting: false }));
    on(loginUserNameError, (_, { message }) => ({ error: message, submitting: false }));
  },
});

export const selectLoginUsername = (state: RootState) => loginUsernameSlice.select(state);
