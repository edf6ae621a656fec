import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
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

/**
 * One step before a trade opens: what the trade is about always in sight, the way on always in the same place. In wide
 * windows the two stand side by side, as they do once the trade is open.
 */
export function StepFrame({ title, description, testID, nextStep, children }: StepFrameProps) {
  const hasBar = useHasNextStepBar();
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <Container testID={testID}>
        <PageHead title={translate('create_trade_title')} />
        <View style={!hasBar && styles.besides}>
          <View style={!hasBar && styles.summary}>
            <TradeSummary isDetailed={!hasBar} />
          </View>
          <Card size={hasBar ? 'md' : 'xl'} style={[styles.step, !hasBar && styles.wideStep]}>
            <VText type="h5">{title}</VText>
            {description && <VText color="text600">{description}</VText>}
            {children}
            {!hasBar && nextStep}
          </Card>
        </View>
      </Container>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({
  besides: { flexDirection: 'row-reverse', alignItems: 'flex-start', gap: 24 },
  summary: { flex: 5 },
  step: { gap: 16 },
  wideStep: { flex: 7 },
});
