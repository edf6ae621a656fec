import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/phone-remove/${name}`;

/** Takes the number from the account, for a code of the authenticator app. */
export const confirmRemovePhoneNumber = action<string>(type('CONFIRM_REMOVE_PHONE_NUMBER'));
export const confirmRemovePhoneNumberSuccess = action(type('CONFIRM_REMOVE_PHONE_NUMBER_SUCCESS'));
export const confirmRemovePhoneNumberError = action<{ message: string }>(type('CONFIRM_REMOVE_PHONE_NUMBER_ERROR'));
/** Gives the code that was wrong. */
export const confirmRemovePhoneNumberFailedWithWrongAuthy = action<string>(
  type('CONFIRM_REMOVE_PHONE_NUMBER_FAILED_WITH_WRONG_AUTHY'),
);
