import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Action } from '@/core/store';
import type { EarnFund, FundMove } from '../records';

export interface FormDialogProps {
  fund: EarnFund;
  /** Given an amount that can be moved. */
  onSubmit(coinAmount: string): void;
  onClose(): void;
}

export interface ConfirmDialogProps {
  fund: EarnFund;
  coinAmount: string;
  onConfirm(): void;
  onClose(): void;
}

/** Two steps: an amount is entered, then confirmed. Only then it is sent. */
type Step = 'entering' | { coinAmount: string } | undefined;

/** The way of money into a fund or out of it. Each dialog is there only in its step. */
export function useMoney(fund: EarnFund, move: (order: FundMove) => Action<FundMove>) {
  const dispatch = useDispatch();
  const [step, setStep] = useState<Step>();
  const onClose = () => setStep(undefined);

  const form: FormDialogProps | false = step === 'entering' && {
    fund,
    onSubmit: coinAmount => setStep({ coinAmount }),
    onClose,
  };
  const confirmation: ConfirmDialogProps | false = typeof step === 'object' && {
    fund,
    coinAmount: step.coinAmount,
    onConfirm: () => {
      dispatch(move({ earnFundId: fund.id, coinAmount: step.coinAmount }));
      onClose();
    },
    onClose,
  };
  return { open: () => setStep('entering'), form, confirmation };
}
