import type { Amount } from '@/core/amounts';
import { defineSlice } from '@/core/store';
import {
  getCalculatedAmount,
  getCalculatedAmountError,
  getCalculatedAmountSuccess,
  resetAmount,
  resetPayment,
  validatePayment,
  validatePaymentError,
  validatePaymentSuccess,
} from './actions';
import type { SimplexPaymentData } from './records';

interface SimplexCreateState {
  /** Of the last quote; "--" when there was none for what was typed. */
  coinAmount: Amount;
  fiatAmount: Amount;
  error: string | null;
  /** The price that was confirmed was refused: the next payment needs another. */
  isPriceOver: boolean;
  /** A quote or a payment is being asked for. */
  loading: boolean;
  /** After a quote only its id. */
  paymentData: Partial<SimplexPaymentData>;
  /** The partner's page is being opened, or open. */
  isSubmitingToSimplex: boolean;
}

const NO_QUOTE = '--';

export const simplexCreate = defineSlice({
  key: 'simplexCreate',
  initial: {
    coinAmount: '',
    fiatAmount: '',
    error: null,
    isPriceOver: false,
    loading: false,
    paymentData: {},
    isSubmitingToSimplex: false,
  } as SimplexCreateState,
  on: on => {
    on(getCalculatedAmount, state => ({ ...state, loading: true, error: null, isPriceOver: false }));
    on(getCalculatedAmountSuccess, (state, { fiatAmount, coinAmount, quoteId }) => ({
      ...state,
      fiatAmount,
      coinAmount,
      paymentData: { quote_id: quoteId },
      loading: false,
    }));
    on(getCalculatedAmountError, (state, { error, fiatAmount = NO_QUOTE, coinAmount = NO_QUOTE }) => ({
      ...state,
      fiatAmount,
      coinAmount,
      error,
      loading: false,
    }));
    on(resetAmount, state => ({
      ...state,
      fiatAmount: '',
      coinAmount: '',
      paymentData: {},
      error: null,
      loading: false,
    }));
    on(resetPayment, state => ({
      ...state,
      paymentData: { quote_id: state.paymentData.quote_id },
      isSubmitingToSimplex: false,
      loading: false,
    }));

    on(validatePayment, state => ({ ...state, loading: true, error: null }));
    on(validatePaymentSuccess, (state, paymentData) => ({
      ...state,
      paymentData,
      isSubmitingToSimplex: true,
      loading: false,
    }));
    on(validatePaymentError, (state, { error, isUnsent }) => ({
      ...state,
      loading: false,
      error,
      isPriceOver: !isUnsent,
    }));
  },
  resetAtLogout: true,
});
