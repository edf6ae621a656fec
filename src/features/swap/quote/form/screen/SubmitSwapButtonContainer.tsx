import { useCallback, useState } from 'react';
import { getState } from '@/core/store';
import { PairNotSupportedDialog } from '../confirm/PairNotSupportedDialog';
import { PriceMoved, useWorseQuote } from '../confirm/PriceMoved';
import { SwapConfirmation } from '../confirm/SwapConfirmation';
import { DepositForSwap } from '../deposit/DepositForSwap';
import type { SwapFormState } from '../state/records';
import { type NextStep, nextStepOf, SubmitSwapButton } from './SubmitSwapButton';
import { SwapFormAlert } from './SwapFormAlert';

/** Leads to the last look at the swap, once everything fits. It swaps nothing itself. */
export function SubmitSwapButtonContainer() {
  const [step, setStep] = useState<NextStep>();
  /** The form with its quote as it was when the button was pressed. */
  const [seen, setSeen] = useState<SwapFormState>();
  const goOn = useCallback((next: NextStep, form: SwapFormState) => {
    setSeen(form);
    setStep(next);
  }, []);
  /** At the new price the wallet may hold too little. */
  const seeAgain = useCallback((form: SwapFormState) => goOn(nextStepOf(getState()), form), [goOn]);
  const close = useCallback(() => setStep(undefined), []);
  return (
    <>
      <SwapFormAlert />
      <SubmitSwapButton onNext={goOn} />
      <PairNotSupportedDialog isOpened={step === 'explainPair'} handleDialogClose={close} />
      <DepositForSwap short={step === 'deposit' ? seen : undefined} onClose={close} />
      {step === 'confirm' && seen && <LastLook seen={seen} onSeeAgain={seeAgain} onClose={close} />}
    </>
  );
}

interface LastLookProps {
  seen: SwapFormState;
  onSeeAgain(form: SwapFormState): void;
  onClose(): void;
}

/** What was asked about has to be there still when somebody says yes. */
function LastLook({ seen, onSeeAgain, onClose }: LastLookProps) {
  const now = useWorseQuote(seen);
  if (now) return <PriceMoved now={now} onCheckAgain={() => onSeeAgain(now)} onClose={onClose} />;
  return <SwapConfirmation seen={seen} onClose={onClose} />;
}
