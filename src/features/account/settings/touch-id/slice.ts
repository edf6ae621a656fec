import {
  disableTouchIdFinish,
  enableTouchId,
  enableTouchIdFinish,
  enableTouchIdSuccess,
  setTouchIdConfirming,
  setTouchIdEnabling,
  startDisableTouchId,
  submitDisableTouchId,
  touchIdConfirmedWithoutToken,
} from '@/core/biometrics/actions';
import { defineSlice } from '@/core/store';

export const touchIdSettings = defineSlice({
  key: 'touchIdSettings',
  initial: {
    /** It is being turned on or off. */
    submitting: false,
    /** The form that asks for the code is open: the user was recognised. */
    touchIdEnabling: false,
    /** The phone's own prompt is open. */
    touchIdConfirming: false,
  },
  on: on => {
    on(enableTouchId, state => ({ ...state, submitting: true }));
    on(startDisableTouchId, state => ({ ...state, submitting: true }));
    on(submitDisableTouchId, state => ({ ...state, submitting: true }));
    on([enableTouchIdFinish, disableTouchIdFinish], state => ({ ...state, submitting: false }));
    on(enableTouchIdSuccess, state => ({ ...state, touchIdEnabling: false }));
    on(setTouchIdEnabling, (state, { value }) => ({ ...state, touchIdEnabling: value }));
    on(setTouchIdConfirming, (state, { value }) => ({ ...state, touchIdConfirming: value }));
    on(touchIdConfirmedWithoutToken, (state, isConfirmed) => ({
      ...state,
      touchIdConfirming: false,
      touchIdEnabling: !!isConfirmed,
    }));
  },
  resetAtLogout: true,
});
