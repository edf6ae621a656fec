import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectOwnAccount } from '@/core/accounts';
import { exactly } from '@/core/amounts/decimals';
import { promptForLogin, setAfterLoginState, useIsLoggedIn } from '@/core/session';
import { getState, type RootState } from '@/core/store';
import { translate } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { selectSwapCreating } from '../../create';
import { generateSwapUrlQuery } from '../../swapLinks';
import { setSwapFormInputTouched, validateSwapForm } from '../state/actions';
import type { SwapFormState } from '../state/records';
import { selectSwapFormOrderType, selectSwapFormState, selectSwapQuoteStatus } from '../state/selectors';
import { useSwapSubmitRef } from './createScreen';
import { useIsPairSupported } from './useIsPairSupported';

/** What has to happen next when somebody wants to swap. */
export type NextStep = 'explainPair' | 'deposit' | 'confirm';

interface Props {
  onNext(step: NextStep, form: SwapFormState): void;
}

export function SubmitSwapButton({ onNext }: Props) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const isCreating = useSelector(selectSwapCreating);
  const orderType = useSelector(selectSwapFormOrderType);
  const isSupported = useIsPairSupported();
  /** Somebody may be quicker than the quote for what they typed. */
  const [isWaiting, setWaiting] = useState(false);
  // Drawn anew only when it looks otherwise: with each key there is a moment without a quote.
  const isOff = useSelector((state: RootState) => ['empty', 'unavailable'].includes(selectSwapQuoteStatus(state)));
  const hasCome = useSelector((state: RootState) => isWaiting && selectSwapQuoteStatus(state) !== 'waiting');

  const goOn = () => {
    dispatch(validateSwapForm()); // prices and balances came since the last key
    const form = selectSwapFormState(getState());
    if (!isSupported) return onNext('explainPair', form);
    if (selectSwapQuoteStatus(getState()) !== 'ready') return;
    if (!isLoggedIn) {
      setAfterLoginState(backToSwap(form));
      return promptForLogin();
    }
    dispatch(setSwapFormInputTouched({ sourceAmount: true, destinationAmount: true }));
    const { sourceAmount, destinationAmount, limitPrice } = form.inputErrors;
    if (sourceAmount || destinationAmount || limitPrice) return;
    onNext(nextStepOf(getState()), form);
  };
  useEffect(() => {
    if (!hasCome) return;
    setWaiting(false);
    goOn();
  }, [hasCome]);

  // A button that is locked for a moment loses the focus, and a sheet gives it back to nobody.
  const press = () => (selectSwapQuoteStatus(getState()) === 'waiting' ? setWaiting(true) : goOn());
  const isDisabled = isSupported && isOff;
  const submitRef = useSwapSubmitRef();
  useEffect(() => {
    submitRef.current = () => !isDisabled && !isCreating && press();
  });

  return (
    <Button
      testID="swap-submit"
      fullWidth
      title={translate(orderType === 'limit' ? 'swap_check_order' : 'swap_check')}
      disabled={isDisabled}
      loading={isCreating || isWaiting}
      onPress={press}
    />
  );
}

/** After the login everything stands there as it was. */
function backToSwap({ sourceCoin, destinationCoin, orderType, inputValues, inputTouched }: SwapFormState): RouteAction {
  const { sourceAmount, limitPrice } = inputValues;
  const ownPrice = orderType === 'limit' && inputTouched.limitPrice ? limitPrice : undefined;
  return {
    type: 'root.swapForm',
    payload: { mode: 'swap', currency: sourceCoin, destinationCurrency: destinationCoin },
    query: generateSwapUrlQuery({ orderType, sourceAmount, limitPrice: ownPrice }),
  };
}

/** What the wallet does not hold has to be paid in first. A balance that isn't known is no reason to stop somebody. */
export function nextStepOf(state: RootState): NextStep {
  const { sourceCoin, inputValues } = selectSwapFormState(state);
  const balance = exactly(selectOwnAccount(state, sourceCoin ?? '')?.available_balance);
  return balance?.lt(inputValues.sourceAmount ?? 0) ? 'deposit' : 'confirm';
}
