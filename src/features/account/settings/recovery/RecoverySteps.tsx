/*
 * Leads through three steps: verify the account, ask for the removal, wait for the decision. The
 * step isn't stored but worked out from the current user at each render, so a change in the user
 * record moves the page on by itself.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
import { StepWizard } from '@/ui/shared/StepWizard';
import { RemovalForm } from './RemovalForm';
import type { RemovalAction } from './records';
import { VerifyFirst } from './VerifyFirst';
import { WaitingForApproval } from './WaitingForApproval';

const steps = [
  { activeValue: 0, stepName: 'settings_lost_touch_id_step_title_verify_account', testID: 'step-initialize' },
  { activeValue: 1, stepName: 'settings_lost_touch_id_step_title_removal_verification', testID: 'step-deposit' },
  { activeValue: 2, stepName: 'recovery_we_check', testID: 'waiting-for-approval' },
] as const;

/** For who has lost what gives their codes: the support team turns it off, as soon as it knows who asks. */
export function RecoverySteps({ action }: { action: RemovalAction }) {
  const user = useCurrentUser();
  // Requests for other actions don't count: each action has its own course.
  const request = user?.action_verifications?.find(one => one.action === action);
  // An open request wins over the document status and gives 2. Without one, Number turns false
  // into 0 and true into 1, the activeValue of the first two steps.
  const step = request ? 2 : Number(isKycEligibleStatus(user?.doc_status));
  return (
    <View style={styles.recovery}>
      <StepWizard step={step} stepList={steps} nonBackground />
      {request ? (
        <WaitingForApproval request={request} />
      ) : step === 1 ? (
        <RemovalForm action={action} />
      ) : (
        <VerifyFirst />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ recovery: { gap: 16 } });
