import { View } from 'react-native';
import { StepWizard, type StepWizardProps } from '@/ui/shared/StepWizard';

/** How far a deposit is ordered. */
export const DepositWizardProgress = ({ step, stepList }: Pick<StepWizardProps, 'step' | 'stepList'>) => (
  <View testID="deposit-wizard">
    <StepWizard step={step} stepList={stepList} showStepByStep={false} nonBackground />
  </View>
);
