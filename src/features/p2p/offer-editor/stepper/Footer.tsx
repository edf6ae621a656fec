/*
 * Draws the buttons between the steps and, above them, an alert about faults in the current step.
 * The way on stays enabled while there are faults, so onGoNextStep is called in that case too.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { FIELDS_OF_STEP, useCreateEditOffer } from './form';

/** The way on, and from the second step on the way back. */
export function Footer() {
  const { currentStep, onGoNextStep, onGoPreviousStep, validInputs, touched } = useCreateEditOffer();
  // A field with a fault may be out of sight.
  const hasShownFault = !validInputs[currentStep] && FIELDS_OF_STEP[currentStep].every(field => touched[field]);
  // The alert waits until every field of the step has been touched: with two of three touched it
  // stays away, even if one of them is at fault.
  return (
    <View style={styles.footer}>
      {hasShownFault && <AlertSection hideCloseBtn type="error" content={translate('offer_look_again')} />}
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
    </View>
  );
}

/**
 * The way on gets two parts of the width and the way back one. In the first step the way on is
 * alone and fills the row.
 */
const styles = StyleSheet.create({
  footer: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  back: { flex: 1 },
  forward: { flex: 2 },
});
