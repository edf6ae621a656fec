/*
 * Shows the three steps with the current one from the form's context. The platform decides the
 * look: white text on a dark band on phones, dark text on the page's own ground on the website.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { Stepper } from '@/ui/kit/Stepper';
import { useCreateEditOffer } from './form';

/**
 * A function, so that the descriptions are translated at each rendering. Their order is that of
 * steps 1 to 3.
 */
const offerStepItems = () => [
  { description: translate('offer_step_1_description') },
  { description: translate('offer_step_2_description') },
  { description: translate('offer_step_3_description') },
];

/** How far the offer is. On phones it goes on where the dark header ends. */
export const StepIndicator = () => (
  <View style={isNativeApp ? styles.band : styles.open}>
    <Stepper
      testID="offer-steps"
      theme={isNativeApp ? 'dark' : 'light'}
      items={offerStepItems()}
      current={useCreateEditOffer().currentStep}
      horizontalDescriptionProps={{ heading: 2, type: 'l3', color: isNativeApp ? 'white' : 'text800' }}
    />
  </View>
);

/**
 * The band brings its own dark background, without which the white text of phones would be lost.
 */
const styles = StyleSheet.create({
  band: { paddingHorizontal: 32, paddingTop: 4, paddingBottom: 16, backgroundColor: COLORS.violet1000 },
  open: { paddingHorizontal: 32, paddingVertical: 16 },
});
