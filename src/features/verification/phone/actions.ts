import { action } from '@/core/store/action';
import type { PhoneCode } from './records';

const type = (name: string) => `vantorix/account/verify/phone/${name}`;

/** Told of the new status once the number is proven: "verified". */
type OnPhoneNumberUpdated = (status: string) => void;

/** The wizard is on the screen. A code may be on its way already, since before a reload for example. */
export const openPhoneVerifyWizard = action<{ onPhoneNumberUpdated?: OnPhoneNumberUpdated }>(type('OPEN'));
/** The code that is on its way, or none; nothing when nobody could be asked. */
export const phoneCodeLookedUp = action<PhoneCode | null | undefined>(type('CODE_LOOKED_UP'));

export const addPhone = action<{
  /** As it is dialled from anywhere. */
  number: string;
  country_code?: string;
  onPhoneNumberUpdated?: OnPhoneNumberUpdated;
}>(type('ADD_PHONE'));
export const requestOtpAgain = action(type('REQUEST_OTP_AGAIN'));
export const phoneCodeSent = action<PhoneCode>(type('CODE_SENT'));
/** The number that was entered can't be verified. */
export const phoneNumberRefused = action<{ number: string; message: string }>(type('NUMBER_REFUSED'));
/** Somebody wants to correct the number, or to use another one. */
export const changePhoneNumber = action(type('CHANGE_NUMBER'));

export const verifyPhone = action<{ number: string; otp: string }>(type('VERIFY_PHONE'));
export const verifyPhoneSuccess = action(type('VERIFY_PHONE_SUCCESS'));

/** No code arrives: our support team shall help. */
export const requestCsSupport = action(type('REQUEST_CS_SUPPORT'));
export const requestCsSupportSuccess = action(type('REQUEST_CS_SUPPORT_SUCCESS'));

export const phoneVerifyWizardFailed = action<{ message: string }>(type('FAILED'));
export const resetPhoneVerifyWizardState = action(type('RESET'));
