/*
 * Shows how far a deposit has come as three steps, with a counter above them for the statuses that
 * call for one. Everything is derived from the deposit's status through statusRules, so a change
 * to what a status means belongs there.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { ProcessingCounter } from '@/ui/shared/ProcessingCounter';
import { StepWizard, type WizardStep } from '@/ui/shared/StepWizard';
import type { FiatDeposit } from '../records';
import { ruleOf, shouldShowProcessingTime } from './statusRules';

/**
 * The money goes through these in order: paying is 0, checking 1, the wallet 2. The step from
 * ruleOf is handed over next to this list, so the numbers on both sides have to be changed
 * together.
 */
const steps: WizardStep[] = [
  { activeValue: 0, stepName: 'fiat_deposit_step_pay', testID: 'deposit-step-pay' },
  { activeValue: 1, stepName: 'fiat_deposit_step_check', testID: 'deposit-step-check' },
  { activeValue: 2, stepName: 'fiat_deposit_step_wallet', testID: 'deposit-step-wallet' },
];

/** How far the money has come, and how long that has taken. */
export function DepositProgress({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const { status, created_at_timestamp } = fiatDeposit;
  const { step, end } = ruleOf(status);
  return (
    <View style={styles.card}>
      {shouldShowProcessingTime(status) && (
        <ProcessingCounter showTimer label={translate('fiat_deposit_time')} timer={created_at_timestamp} />
      )}
      <StepWizard step={step} end={end} stepList={steps} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 12, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.white },
});
