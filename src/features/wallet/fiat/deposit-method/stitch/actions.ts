import type { Callback } from '@/core/http';
import { action } from '@/core/store/action';
import type { StitchLinkedAccount } from '../records';
import type { BankReturn, LinkingAnswer } from './records';

const type = (name: string) => `vantorix/shared/stitch-link-account/${name}`;

/** The user wants to link a bank account. */
export const linkStitchBankAccount = action<{ callback?: Callback<LinkingAnswer> }>(type('LINK'));
/** Their bank agreed: the account can be used from now on. */
export const activateStitchBankAccount = action<BankReturn & { callback?: Callback<StitchLinkedAccount> }>(
  type('ACTIVATE'),
);
export const cancelActivationStitchBankAccount = action<BankReturn>(type('CANCEL_ACTIVATION'));
