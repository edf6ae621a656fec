import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/settings/close-my-account/${name}`;

/** Carries what the form of the settings page asks: why somebody leaves. */
export const closeAccountRequest = action<Record<string, unknown>>(type('CLOSE_ACCOUNT_REQUEST'));
export const closeAccountRequestSuccess = action(type('CLOSE_ACCOUNT_REQUEST_SUCCESS'));
/** They stay after all. The type ends in a blank. */
export const cancelCloseAccountRequest = action(type('CANCEL_CLOSE_ACCOUNT_REQUEST '));
export const showConfirm = action(type('SHOW_CONFIRM'));
export const hideConfirm = action(type('HIDE_CONFIRM'));
