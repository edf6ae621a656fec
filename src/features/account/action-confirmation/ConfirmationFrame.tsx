import { StyleSheet, View } from 'react-native';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import type { FrameProps } from './ways';

/** What is confirmed, how, and the button that does it. */
export function ConfirmationFrame({ title, nextStep, cancel, children }: FrameProps) {
  const hasBar = useHasNextStepBar();
  const steps = (nextStep || cancel) && (
    <View style={styles.steps}>
      {cancel}
      {nextStep && <View style={styles.step}>{nextStep}</View>}
    </View>
  );
  return (
    <PageWithNextStep nextStep={hasBar && steps}>
      <ContainerCompact testID="action-confirmation">
        <View style={styles.page}>
          <Card style={styles.card}>
            {title && (
              <VText type="h4" heading={1}>
                {title}
              </VText>
            )}
            {children}
            {!hasBar && steps}
          </Card>
        </View>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16 },
  card: { gap: 16 },
  steps: { flexDirection: 'row', gap: 12 },
  step: { flex: 1 },
});
