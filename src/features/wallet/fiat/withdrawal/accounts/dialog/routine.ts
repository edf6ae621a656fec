/*
 * Carries out the two requests of the account dialog: saving a new account, and sending an
 * existing withdrawal to one. Both save the account first and share `finish`, which closes the
 * dialog and leads on to the confirmation or the choice. Failures end up as a message in the
 * dialog's slice, and the dialog stays open.
 */
import { put, takeLeading } from 'typed-redux-saga';
import type { Amount } from '@/core/amounts';
import { failureOf, postOnce, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import type { FiatWithdrawalDetail, WithdrawalDetails } from '../../records';
import {
  closeCreateDialog,
  createAccount,
  createError,
  createSuccess,
  forceAutoSelectBankIfPossible,
  updateWithdrawalDetails,
  updateWithdrawalDetailsError,
  updateWithdrawalDetailsSuccess,
} from './actions';

export function* watchFiatWithdrawalDetailCreate() {
  // A second press while the first one is on its way would save the account twice.
  yield* takeLeading(createAccount, handleCreateAccount);
  // Each watcher ignores only repeats of its own action while its handler runs.
  yield* takeLeading(updateWithdrawalDetails, handleUpdateWithdrawalDetails);
}

const save = (fiat_withdrawal_details: WithdrawalDetails, currency: string) =>
  postOnce<FiatWithdrawalDetail>('/api/v1/fiat_withdrawal_details', { fiat_withdrawal_details, currency });

function* handleCreateAccount({ payload }: ActionOf<typeof createAccount>) {
  const { fiatWithdrawalDetail, fiatAmount } = payload;
  const { fiat_withdrawal_details: details, currency } = fiatWithdrawalDetail;
  try {
    yield* finish(yield* save(details, currency), details, fiatAmount);
  } catch (error) {
    yield* put(createError({ message: failureOf(error).message }));
  }
}

/** The account is there. Nobody is paid out to it before its owner has given their word. */
function* finish(account: FiatWithdrawalDetail, details: WithdrawalDetails, fiatAmount?: Amount) {
  // The order matters: `createSuccess` puts the account in the list and records its id before the
  // list is asked to choose it. The other way round, the list could still hold the id of an
  // account added earlier and choose that one.
  yield* put(closeCreateDialog());
  yield* put(createSuccess({ fiatWithdrawalDetail: account }));
  const { status, action_confirmation_id: id } = account;
  // With any other status the account is merely listed: neither confirmed nor chosen.
  if (status === 'unconfirmed') {
    // The dialog wrote the way of payment into the details as `payment_method`; here it is read
    // back.
    const payload = { id, fiatAmount, withdrawalType: details.payment_method };
    yield* put(stateGo({ type: 'root.actionConfirmationConfirm', payload }));
  } else if (status === 'active') yield* put(forceAutoSelectBankIfPossible());
}

/** The account is saved like every other first: a withdrawal, too, can only be sent to one that was confirmed. */
function* handleUpdateWithdrawalDetails({ payload }: ActionOf<typeof updateWithdrawalDetails>) {
  const { fiatWithdrawalId, withdrawalDetails, fiatAmount } = payload;
  const { withdrawal_details, currency } = withdrawalDetails;
  try {
    const account = yield* save(withdrawal_details, currency);
    // An account that is not active ends the work here, before the second request, so the
    // withdrawal keeps its old details. `finish` then also ends the submitting state, through
    // `createSuccess`.
    if (account.status !== 'active') return yield* finish(account, withdrawal_details, fiatAmount);
    const path = `/api/v1/fiat_withdrawals/${segment(fiatWithdrawalId)}/update_withdrawal_details`;
    const answer = yield* postOnce<WithdrawalDetails>(path, { withdrawal_details, currency });
    yield* put(closeCreateDialog());
    // The store gets the details as the server answered them, not as they were typed.
    yield* put(updateWithdrawalDetailsSuccess({ withdrawalDetails: answer }));
  } catch (error) {
    yield* put(updateWithdrawalDetailsError({ message: failureOf(error).message }));
  }
}
