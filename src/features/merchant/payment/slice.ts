import { defineSlice, throttleTimeFast } from '@/core/store';
import {
  createBuyingCoinFromPartner,
  doneSubmitting,
  loadMerchantPayment,
  loadMerchantPaymentError,
  loadMerchantPaymentSuccess,
  payMerchantPayment,
  payMerchantPaymentFail,
  resetPaymentFailResponse,
  resetPaymentMethod,
  setShowingRedirectButton,
} from './actions';
import type { LoadFailure, MerchantCharge, PaymentRefusal } from './records';
import { isOver, isPaidOrOver } from './steps';

interface MerchantPaymentDetailsState {
  merchantPayment: MerchantCharge | null;
  /** Why a payment was refused, and of which charge. It outlasts the app: who has to verify comes back to it. */
  merchantPaymentFailResponse?: { ref?: string } & PaymentRefusal;
  /** The payer is taken back to the merchant in a few seconds. */
  redirectCountdownRunning: boolean;
  /** A payment or another command is on its way. */
  submitting: boolean;
  /** The charge that could not be loaded, with the reason. */
  failed: ({ ref: string } & LoadFailure) | null;
}

/** The answer to an earlier question can come late: what is paid does not wait for its money again, nor what is over. */
const isOld = (known: MerchantCharge | null, news: MerchantCharge) =>
  known?.ref === news.ref && ((isPaidOrOver(known) && !isPaidOrOver(news)) || (isOver(known) && !isOver(news)));

export const merchantPaymentDetails = defineSlice({
  key: 'merchantPaymentDetails',
  initial: {
    merchantPayment: null,
    redirectCountdownRunning: false,
    submitting: false,
    failed: null,
  } as MerchantPaymentDetailsState,
  on: on => {
    on(loadMerchantPayment, state => ({ ...state, failed: null }));
    on(loadMerchantPaymentError, (state, failed) => {
      // Somebody else pays it by now, or it is gone: nothing of it stays to be pressed.
      const isGone = failed.isFinal && state.merchantPayment?.ref === failed.ref;
      return { ...state, failed, ...(isGone && { merchantPayment: null }) };
    });
    on(loadMerchantPaymentSuccess, (state, { data }) =>
      isOld(state.merchantPayment, data) ? state : { ...state, merchantPayment: data, failed: null },
    );
    const submit = (state: MerchantPaymentDetailsState) => ({ ...state, submitting: true });
    on(payMerchantPayment, submit);
    on(resetPaymentMethod, submit);
    on(createBuyingCoinFromPartner, submit);
    on(doneSubmitting, state => ({ ...state, submitting: false }));
    on(payMerchantPaymentFail, (state, { data }) => ({ ...state, merchantPaymentFailResponse: data }));
    on(resetPaymentFailResponse, state => ({ ...state, merchantPaymentFailResponse: {} }));
    on(setShowingRedirectButton, (state, { redirectCountdownRunning }) => ({ ...state, redirectCountdownRunning }));
  },
  resetAtLogout: true,
  // Figures of a payment are asked for anew.
  persist: {
    throttle: throttleTimeFast,
    write: ({ merchantPaymentFailResponse }) => ({ merchantPaymentFailResponse }),
  },
});
