/*
 * Pressing the button only marks the form as waiting; an effect runs the checks once the quote is
 * no longer 'waiting'. They go from the pair over the quote, the login and the input errors to the
 * balance, and end in one of two snapshots of the form: short, which leads to a deposit, or seen,
 * which opens the confirmation. While that is open, LastLook compares the snapshot with the
 * present quote.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectOwnAccount } from '@/core/accounts';
import { exactly } from '@/core/amounts/decimals';
import { promptForLogin, setAfterLoginState, useIsLoggedIn } from '@/core/session';
import { getState, type RootState } from '@/core/store';
import { translate } from '@/i18n';
import { useRouteLocation } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { selectSwapCreating } from '../../create';
import { PairNotSupportedDialog } from '../confirm/PairNotSupportedDialog';
import { PriceMoved, useWorseQuote } from '../confirm/PriceMoved';
import { SwapConfirmation } from '../confirm/SwapConfirmation';
import { DepositForSwap } from '../deposit/DepositForSwap';
import { setSwapFormInputTouched } from '../state/actions';
import type { SwapFormState } from '../state/records';
import { selectSwapFormOrderType, selectSwapFormState, selectSwapQuoteStatus } from '../state/selectors';
import { useIsPairSupported } from './useIsPairSupported';

/** Leads to the last look at the swap, once everything fits. It swaps nothing itself. */
export function SubmitSwapButtonContainer() {
  const dispatch = useDispatch();
  const here = useRouteLocation();
  const isLoggedIn = useIsLoggedIn();
  const isCreating = useSelector(selectSwapCreating);
  const orderType = useSelector(selectSwapFormOrderType);
  const status = useSelector(selectSwapQuoteStatus);
  const isSupported = useIsPairSupported();
  /** Somebody was quicker than the quote for what they typed. */
  const [isWaiting, setWaiting] = useState(false);
  const [explainsPair, setExplainsPair] = useState(false);
  const [seen, setSeen] = useState<SwapFormState>();
  const [short, setShort] = useState<SwapFormState>();

  // The first step that fails ends the check. The pair comes first, so an unsupported one is
  // explained even without a quote or a login.
  const check = () => {
    if (!isSupported) return setExplainsPair(true);
    if (status !== 'ready') return;
    if (!isLoggedIn) {
      // Stored before the prompt, so that the way back to this page, with its payload and query,
      // is known once the login is done.
      setAfterLoginState({ type: here.type, payload: here.payload, query: here.query });
      return promptForLogin();
    }
    // Marks both amounts as touched, then reads the store afresh, because the values of this
    // render are older than the dispatch.
    dispatch(setSwapFormInputTouched({ sourceAmount: true, destinationAmount: true }));
    const form = selectSwapFormState(getState());
    const { sourceAmount, destinationAmount, limitPrice } = form.inputErrors;
    if (sourceAmount || destinationAmount || limitPrice) return;
    if (selectIsShort(getState())) setShort(form);
    else setSeen(form);
  };
  // Checks once per press: without setWaiting(false), each later change of status would check
  // again. If the quote is settled when the button is pressed, this runs right after that render.
  useEffect(() => {
    if (!isWaiting || status === 'waiting') return;
    setWaiting(false);
    check();
  }, [isWaiting, status]);

  return (
    <>
      <Button
        testID="swap-submit"
        fullWidth
        title={translate(orderType === 'limit' ? 'swap_check_order' : 'swap_check')}
        disabled={isSupported && (status === 'empty' || status === 'unavailable')}
        loading={isCreating || isWaiting}
        onPress={() => setWaiting(true)}
      />
      <PairNotSupportedDialog isOpened={explainsPair} handleDialogClose={() => setExplainsPair(false)} />
      {seen && <LastLook seen={seen} onSee={setSeen} />}
      <DepositForSwap short={short} onClose={() => setShort(undefined)} />
    </>
  );
}

/** What was asked about has to be there still when somebody says yes. */
function LastLook({ seen, onSee }: { seen: SwapFormState; onSee(form?: SwapFormState): void }) {
  // A worse quote takes the place of the confirmation. Checking again makes the new form the
  // snapshot, so the comparison starts over from there.
  const now = useWorseQuote(seen);
  const close = () => onSee(undefined);
  if (now) return <PriceMoved now={now} onCheckAgain={() => onSee(now)} onClose={close} />;
  return <SwapConfirmation seen={seen} onClose={close} />;
}

/** A balance that isn't known is no reason to stop somebody. */
function selectIsShort(state: RootState) {
  // With a balance of 100, an amount of 100 passes and 100.01 is short. An unknown balance ends in
  // false, and a missing amount counts as 0.
  const { sourceCoin, inputValues } = selectSwapFormState(state);
  const balance = exactly(selectOwnAccount(state, sourceCoin ?? '')?.available_balance);
  return balance?.lt(inputValues.sourceAmount ?? 0) ?? false;
}
