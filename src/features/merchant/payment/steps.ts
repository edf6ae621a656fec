import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import type { WizardStep } from '@/ui/shared/StepWizard';
import type { ChargeStatus, MerchantCharge, PaymentMethod } from './records';

const PAID_OR_OVER: ChargeStatus[] = ['pre_processing', 'processing', 'completed', 'cancelled'];

/** Nobody has to do anything any more. */
export const isPaidOrOver = ({ status }: Pick<MerchantCharge, 'status'>) => PAID_OR_OVER.includes(status);
/** It will never change again. */
export const isOver = ({ status }: Pick<MerchantCharge, 'status'>) => status === 'completed' || status === 'cancelled';

const DETAILS: WizardStep = { activeValue: 0, stepName: 'trade_payment_details', testID: 'step-details' };
const complete = (activeValue: number): WizardStep => ({
  activeValue,
  stepName: 'complete',
  testID: 'step-complete',
});

/** The way from the choice to the end. Who does not pay from the wallet has to get the coin first. */
export function getStepList(paymentMethod: PaymentMethod, coinCurrency: string): WizardStep[] {
  if (paymentMethod === 'vantorix_coin_wallet') return [DETAILS, complete(1)];
  const stepName = paymentMethod === 'buy_coin' ? 'buy_specific_coin' : 'deposit_specific_coin';
  const translatedStepName = translate(stepName, { coin_currency: displayCurrency(coinCurrency) });
  return [DETAILS, { activeValue: 1, stepName, translatedStepName, testID: 'step-coin' }, complete(2)];
}

/** The step that fits what the server says of the charge: the page keeps none of its own. */
export function calculateCurrentStep(charge: Pick<MerchantCharge, 'status' | 'payment_method'>) {
  const { payment_method } = charge;
  if (payment_method === null) return isPaidOrOver(charge) ? 2 : 0;
  const isFromWallet = payment_method === 'vantorix_coin_wallet';
  if (isPaidOrOver(charge)) return isFromWallet ? 1 : 2;
  return isFromWallet ? 0 : 1;
}
