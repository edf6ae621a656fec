import { action } from '@/core/store/action';
import type { AuthenticatorInfo } from './records';

const wizard = (name: string) => `vantorix/account/settings/authenticator-auth-wizard/authenticator-disabled/${name}`;
const arrival = (name: string) => `vantorix/account/settings/authenticator-auth-form/authenticator-disabled/${name}`;
const form = (name: string) => `vantorix/account/settings/authenticator-auth-form/${name}`;

/** What the code form holds. */
export interface CodeValues {
  authenticator_code: string;
}

/** Opens the wizard as soon as there is a secret to set up. */
export const getAuthenticatorInfo = action(wizard('GET_AUTHENTICATOR_INFO'));
export const getAuthenticatorInfoSuccess = action<AuthenticatorInfo>(arrival('GET_AUTHENTICATOR_INFO_SUCCESS'));
export const getAuthenticatorInfoError = action<{ message: string }>(arrival('GET_AUTHENTICATOR_INFO_ERROR'));
export const cancelAuthenticatorAuth = action(wizard('CANCEL_AUTHENTICATOR_AUTH'));

/** With the code that was mailed when the wizard opened. */
export type EnableValues = CodeValues & { mailed_code: string };
export const startEnableAuthenticatorAuth = action<EnableValues>(form('START_ENABLE_AUTHENTICATOR_AUTH'));
export const enableAuthenticatorAuthSuccess = action(form('ENABLE_AUTHENTICATOR_AUTH_SUCCESS'));
export const setVisibleDisableForm = action<boolean>(form('SET_VISIBLE_DISABLE_2FA_FORM'));
export const submitDisableAuthenticatorAuth = action<CodeValues>(form('SUBMIT_DISABLE_AUTHENTICATOR'));
/** A request has ended, well or not. */
export const submitActionFinally = action(form('SUBMIT_ACTION_FINALLY'));
