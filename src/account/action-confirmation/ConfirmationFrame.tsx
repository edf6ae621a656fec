/*
 * Lays out a step of confirmation as a card within a page, and finds the one place for its button:
 * the page's bar where there is one, else the end of the card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';

interface Props {
  title?: string;
  nextStep?: ReactNode;
  children: ReactNode;
}

/** What is confirmed, how, and the button that does it. */
export function ConfirmationFrame({ title, nextStep, children }: Props) {
  // Asked once and used for both places, with opposite sense: `nextStep` is drawn either by the
  // page or in the card, not twice.
  const hasBar = useHasNextStepBar();
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <ContainerCompact testID="action-confirmation">
        <View style={styles.page}>
          <Card style={styles.card}>
            {title && (
              <VText type="h4" heading={1}>
                {title}
              </VText>
            )}
            {children}
            {!hasBar && nextStep}
          </Card>
        </View>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 16 }, card: { gap: 16 } });
