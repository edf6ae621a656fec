import type { Amount } from '@/core/market/records';
import { action } from '@/core/store/action';
import type { DepositMethodsAnswer, StitchLinkedAccount } from './records';

const type = (name: string) => `vantorix/shared/select-method/${name}`;

/** Asks in which ways an amount can be put into the wallet. */
export const fetchAvailableMethods = action<{ amount: Amount; countryCode: string }>(type('FETCH_AVAILABLE_METHODS'));
export const fetchAvailableMethodsSuccess = action<DepositMethodsAnswer>(type('FETCH_AVAILABLE_METHODS_SUCCESS'));
export const fetchAvailableMethodsError = action(type('FETCH_AVAILABLE_METHODS_ERROR'));
/** The user linked another bank account, or several. */
export const addStitchLinkedAccount = action<StitchLinkedAccount | StitchLinkedAccount[]>(
  type('ADD_STITCH_LINKED_ACCOUNT'),
);
