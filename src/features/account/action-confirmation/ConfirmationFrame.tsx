/*
 * Gives the ways of confirming their common page, with a head and a card for the title and
 * content. The steps are built once and placed either in the page's bar or, where there is none,
 * at the end of the card.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import type { FrameProps } from './ways';

/** What is confirmed, how, and the button that does it. */
export function ConfirmationFrame({ title, nextStep, cancel, children }: FrameProps) {
  const hasBar = useHasNextStepBar();
  // Falsy when there is neither a button nor a way out, so that no empty block adds a gap to the
  // card.
  const steps = (nextStep || cancel) && (
    <View style={styles.steps}>
      {nextStep}
      {cancel}
    </View>
  );
  return (
    <PageWithNextStep nextStep={hasBar && steps}>
      <ContainerCompact testID="action-confirmation">
        <PageHead title={translate('Authentication Required')} />
        <Card style={styles.card}>
          {title && (
            <VText type="h6" heading={2}>
              {title}
            </VText>
          )}
          {children}
          {!hasBar && steps}
        </Card>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  steps: { gap: 4 },
});
