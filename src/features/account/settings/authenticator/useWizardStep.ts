import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStepsInHistory } from '@/navigation';
import { cancelAuthenticatorAuth } from './actions';
import { authenticatorAuth } from './slice';

const CLOSED = -1;

/** Where the wizard stands, and how it goes on or back: from its first step out of it. */
export function useWizardStep() {
  const dispatch = useDispatch();
  const { enabling } = useSelector(authenticatorAuth.select);
  const [openStep, setStep] = useState(0);
  useEffect(() => {
    if (!enabling) setStep(0);
  }, [enabling]);
  const step = enabling ? openStep : CLOSED;
  const goTo = (next: number) => (next > CLOSED ? setStep(next) : void dispatch(cancelAuthenticatorAuth()));
  // The page without its wizard is the first of the steps.
  useStepsInHistory(step + 2, shown => goTo(shown - 2));
  return { step, goTo };
}
