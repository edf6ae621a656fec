import { action } from '@/core/store/action';
import type { ActionConfirmation } from './records';

const type = (name: string) => `vantorix/ActionConfirmations/${name}`;
type Id = number | string;

export const getAction = action<Id>(type('GET_ACTION'));
export const getActionSuccess = action<ActionConfirmation>(type('GET_ACTION_SUCCESS'));
export const getActionError = action(type('GET_ACTION_ERROR'));
/** It has expired, or was cancelled after too many wrong codes: no code confirms it any more. */
export const actionIsOver = action(type('ACTION_IS_OVER'));

/** Confirms the action on the page with this code. */
export const submitAction = action<string>(type('SUBMIT_ACTION'));
/** It was carried out. Features that get something from it, such as a new key, take it from here. */
export const submitActionSuccess = action<ActionConfirmation>(type('SUBMIT_ACTION_SUCCESS'));
export const submitActionError = action<string | undefined>(type('SUBMIT_ACTION_ERROR'));

/** Its user does not want it any more, where the action can be taken back. */
export const cancelActionConfirmation = action<ActionConfirmation>(type('CANCEL_ACTION_CONFIRMATION'));
/** The servers have taken it back, or it was too late for that. */
export const cancelActionConfirmationEnd = action(type('CANCEL_ACTION_CONFIRMATION_END'));

export const setTrustThisDevice = action<boolean>(type('SET_TRUST_THIS_DEVICE'));

/** A link says that its user never asked for it. */
export const denyAction = action<Id>(type('DENY_ACTION'));
/** A link leads to where the action belongs. */
export const getActionRedirect = action<Id>(type('GET_ACTION_REDIRECT'));
/** A link takes a request back that would change how the account is protected. */
export const actionVerificationsCancel = action<Id>(type('ACTION_VERIFICATIONS_CANCEL'));
