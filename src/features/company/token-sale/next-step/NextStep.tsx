import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import { StepCard } from './StepCard';
import { stepOf, steps } from './steps';

/** The way to the first token. The card of what the reader has to do next shines. */
export function NextStep() {
  const next = stepOf(useCurrentUser());
  return (
    <Container testID="launchpad-steps">
      <View style={styles.block}>
        <VText heading={2} type="h3" align="center">
          Cách tham gia
        </VText>
        <View style={styles.steps}>
          {steps.map((step, index) => (
            <StepCard key={step.title} number={index + 1} isNext={index === next} isDone={index < next} {...step} />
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
