/*
 * Places a deposit on a line of three steps, from paying to the wallet. The step, the way it ended
 * and whether a time is shown all follow from one standing, so they change together.
 */
import { translate } from '@/i18n';
import type { WizardStep } from '@/ui/shared/StepWizard';
import { MoneyProgress } from '../../on-its-way';
import { type FiatDeposit, standingOfDeposit } from '../records';
import { ruleOf, shouldShowProcessingTime } from './statusRules';

const steps: WizardStep[] = [
  { activeValue: 0, stepName: 'fiat_deposit_step_pay', testID: 'deposit-step-pay' },
  { activeValue: 1, stepName: 'fiat_deposit_step_check', testID: 'deposit-step-check' },
  { activeValue: 2, stepName: 'fiat_deposit_step_wallet', testID: 'deposit-step-wallet' },
];

/** How far the money has come, and how long that has taken. */
export function DepositProgress({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const { created_at_timestamp } = fiatDeposit;
  const status = standingOfDeposit(fiatDeposit);
  // The running time is separate from the step: `since` stays undefined unless
  // shouldShowProcessingTime admits the standing.
  const { step, end } = ruleOf(status);
  return (
    <MoneyProgress
      label={translate('fiat_deposit_time')}
      since={shouldShowProcessingTime(status) ? created_at_timestamp : undefined}
      step={step}
      end={end}
      stepList={steps}
    />
  );
}
