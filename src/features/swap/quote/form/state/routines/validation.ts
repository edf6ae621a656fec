import { put, select } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n';
import { setSwapFormInputErrors, validateSwapForm } from '../actions';
import type { SwapInputErrors } from '../records';
import { selectSwapFormState } from '../selectors';
import { selectSourceAmountError } from './sourceAmountError';

/** A number 0 stands for an empty field; a text "0" was typed. */
const isGiven = (amount: unknown) => Boolean(amount);
const moreThanNothing = () => translate('amount_greater_than_minimum_amount', { minimum: 0 });

/** The amount that follows from the typed one is checked like any other: what was wrong with the last one is over. */
export function* handleQuote() {
  const { lastAmountInputName } = yield* select(selectSwapFormState);
  if (lastAmountInputName === 'destinationAmount') yield* put(validateSwapForm());
}

/** Tells beside each field what is wrong there. */
export function* handleValidateSwapForm({ payload }: ActionOf<typeof validateSwapForm>) {
  const { inputValues, orderType } = yield* select(selectSwapFormState);
  const { sourceAmount, destinationAmount, limitPrice } = { ...inputValues, ...payload };
  const errors: SwapInputErrors = {};
  if (orderType === 'limit' && !limitPrice) errors.limitPrice = translate('input_required');
  else if (orderType === 'limit' && !(Number(limitPrice) > 0)) errors.limitPrice = moreThanNothing();
  if (sourceAmount) errors.sourceAmount = yield* select(selectSourceAmountError, sourceAmount);
  if (isGiven(destinationAmount) && Number(destinationAmount) <= 0) errors.destinationAmount = moreThanNothing();
  yield* put(setSwapFormInputErrors(errors));
}
