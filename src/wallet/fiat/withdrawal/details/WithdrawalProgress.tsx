/*
 * Turns one withdrawal into a card: ruleOf derives the step and the end for the wizard, and the
 * status decides whether a counter, timed from created_at_timestamp, stands above it. The
 * component keeps no state of its own, so both parts follow the withdrawal it is given.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { ProcessingCounter } from '@/ui/shared/ProcessingCounter';
import { StepWizard, type WizardStep } from '@/ui/shared/StepWizard';
import type { FiatWithdrawal } from '../records';
import { shouldShowProcessingTime } from '../standing';
import { ruleOf } from './rules';

const steps: WizardStep[] = [
  { activeValue: 0, stepName: 'fiat_withdrawal_step_prepare', testID: 'withdrawal-step-prepare' },
  { activeValue: 1, stepName: 'fiat_withdrawal_step_send', testID: 'withdrawal-step-send' },
  { activeValue: 2, stepName: 'fiat_withdrawal_step_bank', testID: 'withdrawal-step-bank' },
];

/** How far the money has come, and how long that has taken. */
export function WithdrawalProgress({ fiatWithdrawal }: { fiatWithdrawal: FiatWithdrawal }) {
  const { step, end } = ruleOf(fiatWithdrawal);
  return (
    <View style={styles.card}>
      {shouldShowProcessingTime(fiatWithdrawal.status) && (
        <ProcessingCounter
          showTimer
          label={translate('fiat_withdrawal_time')}
          timer={fiatWithdrawal.created_at_timestamp}
        />
      )}
      <StepWizard step={step} end={end} stepList={steps} />
    </View>
  );
}

/**
 * overflow clips the counter and the wizard to the card's rounded corners; without it, a child's
 * own background could cover them.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 12, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.white },
});
