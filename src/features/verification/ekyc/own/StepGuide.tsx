/*
 * Draws one row with an icon and a label for each step name it is given, in the order of the
 * array. The words and icons come from the definitions in steps, looked up by name.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { mappingStepGuideDefinitions } from './steps';

/** What lies ahead, in its order. */
export function StepGuide({ steps }: { steps: string[] }) {
  const guides = mappingStepGuideDefinitions();
  return (
    <View role="list" style={styles.steps}>
      {steps.map(step => {
        // A name that isn't defined gets the miss_step entry. UnknownSteps passes such names, and
        // without the fallback taking label and icon from undefined would throw.
        const { label, icon } = guides[step] ?? guides.miss_step;
        // The name is the key, so a step may stand in the list once.
        return (
          <View key={step} role="listitem" style={styles.step}>
            <View style={styles.disc}>
              <Icon name={icon} size={20} color="primaryA" />
            </View>
            <VText bold style={styles.label}>
              {label}
            </VText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.violet50,
  },
  label: { flexShrink: 1 },
});
