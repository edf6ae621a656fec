/*
 * Actions for changing the anti-phishing code: the request, its success, and two kinds of failure,
 * one with a message and one with the refused code.
 */
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/anti-phishing-code/profile/${name}`;

interface AntiPhishingCodeChange {
  antiPhishingCode: string;
  authyCode: string;
  /**
   * Lets the sender react to a saved change; the form uses it to empty its fields.
   */
  successCallback?: () => void;
}

export const updateAntiPhishingCode = action<AntiPhishingCodeChange>(type('UPDATE_ANTI_PHISHING_CODE'));
export const updateAntiPhishingCodeSuccess = action(type('UPDATE_ANTI_PHISHING_CODE_SUCCESS'));
export const updateAntiPhishingCodeError = action<{ message: string }>(type('UPDATE_ANTI_PHISHING_CODE_ERROR'));
/** The payload is the refused code of the authenticator app. */
export const updateAntiPhishingCodeFailedWithWrongAuthy = action<string>(
  type('UPDATE_ANTI_PHISHING_CODE_FAILED_WITH_WRONG_AUTHY'),
);
