import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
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
        <View role="heading" aria-level={1} style={styles.title}>
          <VText type="h3">{title}</VText>
        </View>
        <Card style={styles.content}>
          {children}
          {!hasBar && nextStep}
        </Card>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ title: { paddingTop: 16, paddingBottom: 12 }, content: { gap: 16 } });
