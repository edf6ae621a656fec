import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { StitchLinkedAccount } from '../records';
import type { BankReturn, LinkingAnswer } from './records';

const type = (name: string) => `vantorix/shared/stitch-link-account/${name}`;

/** Told how a request went: with its answer, or with what went wrong. */
type Callback<Answer> = (...outcome: [isDone: true, answer: Answer] | [isDone: false, error: ApiError]) => void;

/** The user wants to link a bank account. */
export const linkStitchBankAccount = action<{ callback?: Callback<LinkingAnswer> }>(type('LINK'));
/** Their bank agreed: the account can be used from now on. */
export const activateStitchBankAccount = action<BankReturn & { callback?: Callback<StitchLinkedAccount> }>(
  type('ACTIVATE'),
);
export const cancelActivationStitchBankAccount = action<BankReturn>(type('CANCEL_ACTIVATION'));
