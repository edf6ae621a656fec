import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import type { WizardStep } from '@/ui/shared/StepWizard';
import { DepositWizardProgress } from './DepositWizardProgress';

/** The last one has a page of its own, which is there for as long as the deposit. */
const stepList: WizardStep[] = [
  { activeValue: 0, stepName: 'fiat_deposit_amount', testID: 'step-amount' },
  { activeValue: 1, stepName: 'offer_payment_method', testID: 'step-method' },
  { activeValue: 2, stepName: 'fiat_deposit_step_pay', testID: 'step-pay' },
];

interface DepositStepProps {
  currency: string;
  /** Counted from 0; nothing where there is one step only. */
  step?: number;
  /** Stands always in the same place. */
  nextStep?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** One step on the way to a deposit. */
export function DepositStep({ currency, step, nextStep, testID, children }: DepositStepProps) {
  const hasBar = useHasNextStepBar();
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <ContainerCompact testID={testID}>
        <PageHead title={translate('deposit_fiat_title', { currency: displayCurrency(currency) })} back="previous" />
        <View style={styles.page}>
          {step !== undefined && <DepositWizardProgress step={step} stepList={stepList} />}
          <Card style={styles.card}>
            {children}
            {!hasBar && nextStep}
          </Card>
        </View>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 }, card: { gap: 16 } });
