/*
 * Defines the actions for deactivating an account: the request carries the reason, its success no
 * payload.
 */
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/settings/deactivate-my-account/${name}`;

export const deactivateAccountRequest = action<{ reason: string }>(type('DEACTIVATE_ACCOUNT_REQUEST'));
export const deactivateAccountRequestSuccess = action(type('DEACTIVATE_ACCOUNT_REQUEST_SUCCESS'));
