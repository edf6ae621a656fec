/*
 * Ties one amount input to the form state under its name. Typed text is dispatched to the store,
 * and the value and its error come back through selectors. Leaving the field marks it as touched,
 * and submitting from the keyboard calls what `SubmitSwapButton` has put into the shared ref.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { useSwapSubmitRef } from '../screen/createScreen';
import { setSwapFormInputTouched, setSwapFormInputValues, setSwapFormLastAmountInputName } from '../state/actions';
import type { SwapAmountName } from '../state/records';
import { selectSwapFormError, selectSwapFormInput, selectSwapFormTouched } from '../state/selectors';

/** One of the two amounts: whichever is typed, the other follows. What is wrong is said once the field is left. */
export function useTypedAmount(name: SwapAmountName) {
  const dispatch = useDispatch();
  const errorMessage = useSelector((state: RootState) => selectSwapFormError(state, name));
  const isTouched = useSelector((state: RootState) => selectSwapFormTouched(state, name));
  // `SubmitSwapButton` refills this ref after each of its draws. It is read only at the moment of
  // submitting, so the latest function runs although the callback stays the same.
  const submitRef = useSwapSubmitRef();
  return {
    value: useSelector((state: RootState) => selectSwapFormInput(state, name)) ?? '',
    errorMessage,
    hasError: isTouched && Boolean(errorMessage),
    onValueChange: useCallback(
      (text: string) => {
        // The name goes before the text, so whatever works out the other amount already knows
        // which side was typed.
        dispatch(setSwapFormLastAmountInputName(name));
        dispatch(setSwapFormInputValues({ [name]: text }));
      },
      [dispatch, name],
    ),
    onSubmitEditing: useCallback(() => submitRef.current(), [submitRef]),
    onBlur: useCallback(() => void dispatch(setSwapFormInputTouched({ [name]: true })), [dispatch, name]),
  };
}
