import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { TradeSummary } from './TradeSummary';

interface StepFrameProps {
  title: string;
  /** Why this is asked. */
  description?: ReactNode;
  testID?: string;
  /** The way on. */
  nextStep: ReactNode;
  children?: ReactNode;
}

/** One step before a trade opens: above it always what the trade is about, the way on always in the same place. */
export function StepFrame({ title, description, testID, nextStep, children }: StepFrameProps) {
  const hasBar = useHasNextStepBar();
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <ContainerCompact testID={testID}>
        <TradeSummary />
        <Card style={styles.step}>
          <VText type="h5">{title}</VText>
          {description && <VText color="text600">{description}</VText>}
          {children}
          {!hasBar && nextStep}
        </Card>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ step: { gap: 16 } });
