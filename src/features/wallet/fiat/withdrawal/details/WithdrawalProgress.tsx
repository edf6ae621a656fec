/*
 * Shows a withdrawal on a line of three steps. ruleOf supplies the step and the end, and it also
 * picks the next-step text in the page head, so the two agree.
 */
import { translate } from '@/i18n';
import type { WizardStep } from '@/ui/shared/StepWizard';
import { MoneyProgress } from '../../on-its-way';
import type { FiatWithdrawal } from '../records';
import { shouldShowProcessingTime } from '../standing';
import { ruleOf } from './rules';

/**
 * The values count from 0.
 */
const steps: WizardStep[] = [
  { activeValue: 0, stepName: 'fiat_withdrawal_step_prepare', testID: 'withdrawal-step-prepare' },
  { activeValue: 1, stepName: 'fiat_withdrawal_step_send', testID: 'withdrawal-step-send' },
  { activeValue: 2, stepName: 'fiat_withdrawal_step_bank', testID: 'withdrawal-step-bank' },
];

/** How far the money has come, and how long that has taken. */
export function WithdrawalProgress({ fiatWithdrawal }: { fiatWithdrawal: FiatWithdrawal }) {
  // The creation time is handed on only for statuses that show a processing time; otherwise since
  // stays undefined.
  const { status, created_at_timestamp } = fiatWithdrawal;
  const { step, end } = ruleOf(fiatWithdrawal);
  return (
    <MoneyProgress
      label={translate('fiat_withdrawal_time')}
      since={shouldShowProcessingTime(status) ? created_at_timestamp : undefined}
      step={step}
      end={end}
      stepList={steps}
    />
  );
}
