import { defineSlice, type RootState } from '@/core/store';
import { checkHasTouchIdKey, setNativeCapabilities, setTouchIdAvailability } from './actions';

interface MobileAppState {
  /** The device can ask for a fingerprint or face. */
  touchIdAvailable: boolean;
  /** The device holds the key of the signed-in user. */
  hasTouchIdKey: boolean;
  /** What the phone app around the website can do. */
  capabilities: string[];
}

export const mobileAppSlice = defineSlice({
  key: 'mobileApp',
  initial: {
    touchIdAvailable: false,
    hasTouchIdKey: false,
    capabilities: ['intercom', 'speaker_alert_icon'],
  } as MobileAppState,
  on: on => {
    on(setTouchIdAvailability, (state, available) => ({ ...state, touchIdAvailable: !!available }));
    on(checkHasTouchIdKey, (state, has) => ({ ...state, hasTouchIdKey: !!has }));
    on(setNativeCapabilities, (state, list) => ({ ...state, capabilities: Array.isArray(list) ? [...list] : [] }));
  },
});

export const selectTouchIdAvailable = (state: RootState) => mobileAppSlice.select(state).touchIdAvailable;
export const selectHasTouchIdKey = (state: RootState) => mobileAppSlice.select(state).hasTouchIdKey;
export const selectCapabilities = (state: RootState) => mobileAppSlice.select(state).capabilities;
