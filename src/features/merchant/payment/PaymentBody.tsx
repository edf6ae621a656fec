import { useState } from 'react';
import { StepWizard } from '@/ui/shared/StepWizard';
import type { PaymentDetailsProps } from './PaymentDetails';
import { PaymentSteps } from './PaymentSteps';
import type { PaymentMethod } from './records';
import { calculateCurrentStep, getStepList } from './steps';
import { useProposal } from './useProposal';

/** The way from the choice to the end, with the step that the server's view of the charge implies. */
export function PaymentBody({ merchantPayment: charge, loadMerchantPayment }: PaymentDetailsProps) {
  const [chosenMethod, setPaymentMethod] = useState<PaymentMethod>();
  const [chosenCoin, setPaymentCoinCurrency] = useState<string>();
  const proposal = useProposal(charge);
  const paymentMethod = charge.payment_method ?? chosenMethod ?? proposal.method;
  const paymentCoinCurrency = charge.payment_coin_currency || chosenCoin || proposal.coin;
  const currentStep = calculateCurrentStep(charge);
  const stepList = getStepList(paymentMethod, paymentCoinCurrency);
  const lastStep = stepList.length - 1;
  // One that ended before a way was chosen has no middle step.
  const step = Math.min(currentStep, lastStep);
  const end = { completed: 'done', cancelled: 'stopped' } as const;
  return (
    <>
      <StepWizard step={step} stepList={stepList} end={end[charge.status as keyof typeof end]} />
      <PaymentSteps
        merchantPayment={charge}
        currentStep={step}
        isLastStep={step === lastStep}
        {...{ paymentMethod, setPaymentMethod, paymentCoinCurrency, setPaymentCoinCurrency, loadMerchantPayment }}
      />
    </>
  );
}
