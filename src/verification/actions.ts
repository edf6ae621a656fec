import { action } from '@/core/store/action';

/** The devices from which the user signed in lately. */
export const accessDevicesLoaded = action<unknown[]>('vantorix/account/login/ACCESS_DEVICES_LOADED');
/** The key of an outside identity check was saved; the payload says when. */
export const submitIdentifyKeySuccess = action<string>('vantorix/verification/SUBMIT_IDENTIFY_KEY_SUCCESS');
