import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';

interface RequestPageProps {
  title: string;
  testID: string;
  nextStep?: ReactNode;
  children: ReactNode;
}

/** The frame of both pages about a request: what it is about, and the one thing to do next. */
export function RequestPage({ title, testID, nextStep, children }: RequestPageProps) {
  const hasBar = useHasNextStepBar();
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <ContainerCompact testID={testID}>
        <PageHead title={title} />
        <Card style={styles.content}>
          {children}
          {!hasBar && nextStep}
        </Card>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ content: { gap: 16 } });
