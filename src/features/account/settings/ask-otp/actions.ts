import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/ask-otp-setting-changes/${name}`;

/** What somebody wants to change, with the code that allows it. */
export interface SettingChange {
  toggleValue: boolean;
  /** Of the setting, as the server calls it. */
  name: string;
  authyCode: string;
}

export const confirmChangeSetting = action<SettingChange>(type('CONFIRM_CHANGE_SETTING'));
export const confirmChangeSettingSuccess = action(type('CONFIRM_CHANGE_SETTING_SUCCESS'));
/** The payload is the refused code. */
export const confirmChangeSettingFailedWithWrongAuthy = action<string>(
  type('CONFIRM_CHANGE_SETTING_FAILED_WITH_WRONG_AUTHY'),
);
export const confirmChangeSettingDelayedDisableOngoing = action(type('CONFIRM_CHANGE_SETTING_DELAYED_DISABLE_ONGOING'));
export const confirmChangeSettingError = action<{ message: string }>(type('CONFIRM_CHANGE_SETTING_ERROR'));
