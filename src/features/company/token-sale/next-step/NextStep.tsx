import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { hasDocumentsToSend } from '@/features/verification/hasDocumentsToSend';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import { StepCard } from './StepCard';
import { stepOf, steps, VERIFYING } from './steps';

/** The way to the first token. The card of what the reader has to do next shines. */
export function NextStep() {
  const user = useCurrentUser();
  const next = stepOf(user);
  // Who has sent their documents, or may send no more, isn't led to them again.
  const canGoOn = next !== VERIFYING || hasDocumentsToSend(user);
  return (
    <Container testID="launchpad-steps">
      <View style={styles.block}>
        <VText heading={2} type="h3" align="center">
          Cách tham gia
        </VText>
        <View style={styles.steps}>
          {steps.map((step, index) => (
            <StepCard
              key={step.title}
              number={index + 1}
              isNext={canGoOn && index === next}
              isDone={index < next}
              {...step}
            />
          ))}
        </View>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  block: { gap: 24 },
  steps: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
});
