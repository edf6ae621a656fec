/*
 * Asks the server whether an amount can be deposited and tells the caller yes or no. For a no with
 * a counter-offer, it stores the offered amount and puts a warning beside it.
 */
import { call, put } from 'typed-redux-saga';
import { displayCurrency, formatFiatAmount, parseFloatAmount } from '@/core/amounts';
import type { Amount } from '@/core/amounts/decimals';
import { addFlashMessage } from '@/core/flash/actions';
import { failureOf, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n/translate';
import { requestP2pFiatFailed, showMessageData, type suggestFiatDepositAmount } from '../actions';

export function* handleSuggestFiatDepositAmount({ payload }: ActionOf<typeof suggestFiatDepositAmount>) {
  const { fiatAmount, currency, callback } = payload;
  // Stays false when the request fails, so a failure never passes for a yes.
  let isTaken = false;
  try {
    const question = { currency, fiat_amount: fiatAmount };
    const suggested = yield* call(post<Amount>, '/api/v1/fiat_deposits/suggest_fiat_amount', question);
    // By value, not by text: "250000000.0" equals "250000000".
    isTaken = parseFloatAmount(suggested) === parseFloatAmount(fiatAmount);
    if (!isTaken) {
      yield* put(requestP2pFiatFailed({ fiatAmount: suggested }));
      yield* put(showMessageData({ messageData: { type: 'warning', message: suggestion(suggested, currency) } }));
    }
  } catch (error) {
    yield* put(addFlashMessage({ type: 'danger', message: failureOf(error).message }));
  }
  // Reached after success and failure alike.
  callback?.(isTaken);
}

/**
 * "250000000.0" in "vnd" reads "250,000,000 VND".
 */
const suggestion = (amount: Amount, currency: string) =>
  translate('fiat_deposit_amount_suggested', {
    suggest_amount: `${formatFiatAmount(amount, currency, { stripInsignificantZeros: true })} ${displayCurrency(currency)}`,
  });
