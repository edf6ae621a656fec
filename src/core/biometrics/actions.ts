import { action } from '@/core/store/action';

const capability = (name: string) => `vantorix/mobile-app/${name}`;
/** Asks the device anew what it can do and whether it holds the user's key. */
export const checkTouchIdAvailability = action(capability('CHECK_TOUCH_ID_AVAILABILITY'));
export const setTouchIdAvailability = action<boolean>(capability('SET_TOUCH_ID_AVAILABILITY'));
export const checkHasTouchIdKey = action<boolean>(capability('CHECK_HAS_TOUCH_ID_KEY'));
/** What the phone app around the website can do. */
export const setNativeCapabilities = action<unknown>(capability('SET_NATIVE_CAPABILITIES'));
/** A message to the phone app around the website: its name, a colon and what goes with it. */
export const sendMessage = action<string>(capability('SEND_MESSAGE'));

const settings = (name: string) => `vantorix/touch-id-settings/${name}`;
/** The code of the authenticator app that allows it. */
interface TouchIdCode {
  authenticator_code: string;
}

/** Asks for a fingerprint or face, only to see that the user is there. */
export const requestConfirmWithTouchIdWithoutToken = action(settings('REQUEST_TOUCH_ID_CONFIRM_WITHOUT_TOKEN'));
/** That prompt is open. */
export const setTouchIdConfirming = action<{ value: boolean }>(settings('SET_TOUCH_ID_CONFIRMING'));
/** It has ended; the payload tells whether well. */
export const touchIdConfirmedWithoutToken = action<boolean>(settings('TOUCH_ID_CONFIRMED_WITHOUT_TOKEN'));
/** The form that asks for the code is open. */
export const setTouchIdEnabling = action<{ value: boolean }>(settings('SET_TOUCH_ID_ENABLING'));
export const enableTouchId = action<TouchIdCode>(settings('ENABLE_TOUCH_ID'));
export const enableTouchIdSuccess = action(settings('ENABLE_TOUCH_ID_SUCCESS'));
export const enableTouchIdFinish = action(settings('ENABLE_TOUCH_ID_FINISH'));
/** Turns it off with a fingerprint or face, on the device that has the key. */
export const startDisableTouchId = action(settings('START_DISABLE_TOUCH_ID'));
/** Turns it off with a typed code, on any device. */
export const submitDisableTouchId = action<TouchIdCode>(settings('SUBMIT_DISABLE_TOUCH_ID'));
export const disableTouchIdFinish = action(settings('DISABLE_TOUCH_ID_FINISH'));
