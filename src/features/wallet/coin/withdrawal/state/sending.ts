/*
 * Posts a withdrawal, a gift or a cancellation to the exchange and turns the answer into a success
 * or an error action. Withdrawals and gifts take the same path: post, record the answer, empty the
 * form, note coin and type for after the confirmation, then open its page if the answer brought an
 * id. When either is refused, a shared helper shows the message and hands it back for the error
 * action. The form is emptied after the post has succeeded, so a refusal leaves what was typed.
 */
import { call, put } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { getServerEnvFromStore, loadServerEnv } from '@/core/env';
import { failureOf, postOnce, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { reloadUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  type cancelCoinWithdrawal,
  cancelCoinWithdrawalError,
  cancelCoinWithdrawalSuccess,
  type goToActionConfirmation,
  recheckKycPriority,
  type requestCoinGift,
  requestCoinGiftError,
  requestCoinGiftSuccess,
  setCoinGiftNotSeenLuckyGift,
  setCoinRedirectAfterConfirm,
  setWithdrawalTypeAfterConfirm,
  type submitWithdrawal,
  submitWithdrawalError,
  submitWithdrawalSuccess,
} from '../actions';
import type { CoinGiftAnswer, CoinGiftRequest, CoinWithdrawalRequest } from '../records';

/** Nothing leaves the wallet yet: it waits for the confirmation that opens next. */
export function* sendCoins({ payload: { resetForm, ...withdrawal } }: ActionOf<typeof submitWithdrawal>) {
  try {
    // `resetForm` was split off in the parameter, so the function stays out of the posted body.
    const answer = yield* postOnce<{ id?: number }>('/api/v1/coin_withdrawals', { coin_withdrawal: withdrawal });
    yield* put(submitWithdrawalSuccess(answer));
    resetForm?.();
    yield* leadToConfirmation(withdrawal, answer.id);
  } catch (error) {
    yield* put(submitWithdrawalError({ message: yield* refused(error) }));
  }
}

export function* sendGift({ payload: { resetForm, ...gift } }: ActionOf<typeof requestCoinGift>) {
  try {
    const answer = yield* postOnce<CoinGiftAnswer>('/api/v1/coin_gifts', gift);
    yield* put(requestCoinGiftSuccess({ data: answer }));
    resetForm?.();
    yield* put(setCoinGiftNotSeenLuckyGift(answer.lucky_gift));
    // One that has to be confirmed is not sent yet: the page that opens says so.
    if (!answer.action_confirmation_id) noticeSuccess(translate('give_coin_gift_req_success'));
    yield* leadToConfirmation(gift, answer.action_confirmation_id);
  } catch (error) {
    yield* put(requestCoinGiftError({ message: yield* refused(error) }));
  }
}

/** The form reckoned with a fee or a network that has changed since the app was opened. */
const OUTDATED = ['fee_changed', 'network_closed'];
/** So long the refusal may wait for what holds now, in ms. */
const PATIENCE = 10_000;

/**
 * Does what the kind of refusal calls for, shows the message, and returns it so that the caller
 * can put the same text in its own error action.
 */
function* refused(error: unknown) {
  const { message, error_code = '' } = failureOf(error);
  // The reload is waited for, so the error action comes once the new settings are there or their
  // loading has failed.
  if (OUTDATED.includes(error_code)) yield* call(reloadSettings);
  if (error_code === 'verification_required') yield* put(recheckKycPriority());
  noticeError(message);
  return message;
}

/**
 * A failed load is caught here. If it were thrown on, it would leave `refused` before the message
 * is shown, and the caller's error action would never be put.
 */
async function reloadSettings() {
  try {
    const [country, locale] = [getServerEnvFromStore('current_country'), getServerEnvFromStore('locale')];
    await loadServerEnv(country, locale, undefined, PATIENCE);
  } catch (error) {
    reportError(error); // the exchange goes on refusing what is outdated
  }
}

function* leadToConfirmation(sent: CoinWithdrawalRequest | CoinGiftRequest, id?: number | null) {
  // Coin and type are stored before the move, so the page that opens can already find them. They
  // are stored without an id too.
  yield* put(setCoinRedirectAfterConfirm({ coin: sent.coin_currency }));
  yield* put(setWithdrawalTypeAfterConfirm({ type: sent.withdrawal_type }));
  if (id) yield* put(stateGo({ type: 'root.actionConfirmationConfirm', payload: { id } }));
}

export function* confirm({ payload: { action_confirmation_id: id } }: ActionOf<typeof goToActionConfirmation>) {
  if (id) yield* put(stateGo({ type: 'root.actionConfirmationConfirm', payload: { id } }));
}

export function* recheckUser() {
  yield* put(reloadUser({ hideLoading: true }));
}

export function* cancel({ payload: { id, isGift } }: ActionOf<typeof cancelCoinWithdrawal>) {
  const list = isGift ? 'coin_gifts' : 'coin_withdrawals';
  try {
    const answer = yield* postOnce(`/api/v1/${list}/${segment(id)}/cancel`, {});
    // Reached after the exchange has agreed: a refusal throws above, and the card stays.
    if (isGift) yield* put(setCoinGiftNotSeenLuckyGift(null));
    yield* put(cancelCoinWithdrawalSuccess(answer));
  } catch (thrown) {
    // The error action gets the whole failure here, not just its message as in `refused`.
    const error = failureOf(thrown);
    noticeError(error.message);
    yield* put(cancelCoinWithdrawalError(error));
  }
}
