/*
 * Carries the payer's actions on a charge to the server and brings the answers back to the store.
 * Loading, paying, resetting the method, asking about a deposit and socket messages all end in the
 * same success action, stamped with the time of hearing. Buying from a partner instead leaves for
 * the address in the answer. Failures become a stored error or refusal, or a notice.
 */
import { call, fork, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, post, postOnce, segment } from '@/core/http';
import { stayedHere } from '@/core/location/stayedHere';
import { selectUserId } from '@/core/session';
import { keepFollowing, type SocketMessage, subscribe } from '@/core/socket';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
import { openURL } from '@/platform/openURL';
import { showOwnPayments } from '../charge-news';
import {
  confirmCoinDeposited,
  createBuyingCoinFromPartner,
  doneSubmitting,
  loadMerchantPayment,
  loadMerchantPaymentError,
  loadMerchantPaymentSuccess,
  payMerchantPayment,
  payMerchantPaymentFail,
  resetPaymentMethod,
  subscribeMerchantPaymentStatusChange,
  unsubscribeMerchantPaymentStatusChange,
} from './actions';
import type { MerchantCharge, PaymentRefusal } from './records';
import { merchantPaymentDetails } from './slice';

const pathOf = (ref: string) => `/api/v1/payer/merchant_charges/${segment(ref)}`;

export const watchMerchantPaymentDetails = untilLogout(function* () {
  // A newer load cancels the one still running, so a late answer for an earlier charge cannot
  // overwrite it. The actions below drop repeats while one is running, so a double tap sends one
  // request.
  yield* takeLatest(loadMerchantPayment, load);
  yield* takeLeading(payMerchantPayment, pay);
  yield* takeLeading(resetPaymentMethod, reset);
  yield* takeLeading(createBuyingCoinFromPartner, buyFromPartner);
  yield* takeLeading(confirmCoinDeposited, lookForDeposit);
  yield* fork(keepFollowing, {
    open: subscribeMerchantPaymentStatusChange,
    close: unsubscribeMerchantPaymentStatusChange,
    join: follow,
    catchUp: (ref: string) => load(loadMerchantPayment({ ref })),
  });
});

/** The seconds that it has left count from now. */
const heard = (charge: MerchantCharge) => loadMerchantPaymentSuccess({ data: { ...charge, known_at: Date.now() } });

function* follow(ref: string) {
  // User 7 following charge "ab" listens on "7:merchant_charge_ab".
  const channel = `${yield* select(selectUserId)}:merchant_charge_${ref}`;
  return yield* subscribe({
    channel,
    event: 'updated',
    *callback({ merchant_charge }: SocketMessage<{ merchant_charge: MerchantCharge }>) {
      yield* put(heard(merchant_charge));
    },
  });
}

/**
 * Catches its own failures, so pay and catchUp can run it directly without handling errors.
 */
function* load({ payload: { ref } }: ActionOf<typeof loadMerchantPayment>) {
  try {
    yield* put(heard(yield* call(get<MerchantCharge>, pathOf(ref))));
    yield* showOwnPayments();
  } catch (error) {
    // A 404 or 422 is final; a 500, for example, leaves room to ask again.
    const { message, status } = failureOf(error, 'fetching_data_error');
    yield* put(loadMerchantPaymentError({ ref, message, isFinal: status === 404 || status === 422 }));
  }
}

function* pay({ payload: { ref, ...choice } }: ActionOf<typeof payMerchantPayment>) {
  try {
    yield* put(heard(yield* postOnce<MerchantCharge>(`${pathOf(ref)}/pay`, choice)));
  } catch (thrown) {
    const error = failureOf(thrown);
    const refusal: PaymentRefusal = error.answer;
    // The ref comes last so that nothing in the answer can replace it; the resuming dialog finds
    // the charge by it.
    yield* put(payMerchantPaymentFail({ data: { ...refusal, ref } }));
    // The payer can lift these two, and a dialog says how.
    if (refusal.required_level || refusal.payment_quota_usdt) return;
    // The price may have changed, or somebody else was faster.
    if (error.status === 422) yield* load(loadMerchantPayment({ ref }));
    // A charge that is no longer theirs says so in its own place.
    if ((yield* select(merchantPaymentDetails.select)).merchantPayment) noticeError(error.message);
  } finally {
    // Runs after the early return too, so a refusal with a dialog also ends the submitting.
    yield* put(doneSubmitting());
  }
}

function* reset({ payload: { ref } }: ActionOf<typeof resetPaymentMethod>) {
  try {
    yield* put(heard(yield* call(post<MerchantCharge>, `${pathOf(ref)}/reset_payment_method`, {})));
  } catch (error) {
    noticeError(failureOf(error).message);
  } finally {
    yield* put(doneSubmitting());
  }
}

function* buyFromPartner({ payload: { ref, ...offer } }: ActionOf<typeof createBuyingCoinFromPartner>) {
  // Taken before the request, so that a payer who has moved on meanwhile is not pulled away from
  // their new page.
  const isStillHere = stayedHere();
  try {
    const path = `${pathOf(ref)}/buy_coin_from_partner`;
    const { redirect_url } = yield* postOnce<{ redirect_url: string }>(path, offer);
    if (isStillHere()) yield* call(() => openURL(redirect_url, '_self'));
  } catch (error) {
    noticeError(failureOf(error).message);
  } finally {
    yield* put(doneSubmitting());
  }
}

function* lookForDeposit({ payload: { ref } }: ActionOf<typeof confirmCoinDeposited>) {
  try {
    yield* put(heard(yield* call(post<MerchantCharge>, `${pathOf(ref)}/confirm_coin_deposited`, {})));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}
