/*
 * Checks the whole offer at once and derives from the same faults whether each step is right, so
 * the two cannot disagree.
 */
import { useMemo } from 'react';
import { translate } from '@/i18n';
import type { OfferFormValues } from '../../records';
import type { OfferErrors } from '../../rules';
import { useOfferProblems } from '../../useOfferProblems';
import { FIELDS_OF_STEP, type Step } from './steps';

/** Everything that is wrong with the offer, and which steps are right. */
export function useStepperErrors(offer: OfferFormValues) {
  const problemsOf = useOfferProblems(offer);
  return useMemo(() => {
    const errors: OfferErrors = problemsOf(offer);
    // An empty text counts as missing, too: that is what paymentOf gives for a payment service
    // with no options chosen.
    if (!offer.payment_method) errors.payment_method = translate('input_required');
    const isRight = (step: Step) => !FIELDS_OF_STEP[step].some(field => errors[field]);
    return { errors, validInputs: { 1: isRight(1), 2: isRight(2), 3: isRight(3) } };
  }, [offer, problemsOf]);
}
