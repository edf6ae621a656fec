/*
 * Draws the buttons of the stepper from its current step: the first step has only the way on, and
 * the third names it "preview" while the handler stays the same.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useCreateEditOffer } from './form';

/** The way on, and from the second step on the way back. */
export function Footer() {
  const { currentStep, onGoNextStep, onGoPreviousStep } = useCreateEditOffer();
  return (
    <View style={styles.row}>
      {currentStep > 1 && (
        <Button
          testID="previous-step"
          type="light"
          style={styles.back}
          title={translate('previous')}
          onPress={onGoPreviousStep}
        />
      )}
      <Button
        testID="next-step"
        style={styles.forward}
        title={translate(currentStep === 3 ? 'preview' : 'next')}
        onPress={onGoNextStep}
      />
    </View>
  );
}

/**
 * The way on gets twice the room: of a row 312 wide, 12 go to the gap, 100 to the way back and 200
 * to the way on.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, back: { flex: 1 }, forward: { flex: 2 } });
