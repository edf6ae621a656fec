/*
 * Lays out the current step: the indicator, the fields from StepContentContainer and the buttons
 * of Footer. These parts share the form's context, so the view must stand inside
 * CreateEditOfferContextProvider. The Footer has one of two places: the bar of the page where
 * there is one, otherwise a card below the fields.
 */
import { StyleSheet, View } from 'react-native';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { useOwnWayBack } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { LongForm } from '@/ui/base/field/LongForm';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { Footer } from './Footer';
import { useChangeUrlStateEffectV2, useCreateEditOffer } from './form';
import { StepContentContainer } from './StepContentContainer';
import { StepIndicator } from './StepIndicator';
import { useOfferTitle } from './useOfferTitle';

/** One step of the offer, with the way on always in the same place. */
export function CreateAdsView() {
  const { mode, assetValue, offerType, currentStep, failures, onGoPreviousStep } = useCreateEditOffer();
  const hasBar = useHasNextStepBar();
  // From the second step on, going back means the step before. In the first step no handler is
  // given.
  useOwnWayBack(currentStep > 1 ? onGoPreviousStep : undefined);
  useOfferTitle();
  useChangeUrlStateEffectV2({
    routeKey: 'root.offerCreate',
    mode: assetValue,
    type: offerType,
    isEdit: mode === 'edit',
  });
  // On phones the step is the key, so each change of step mounts the page anew and drops the local
  // state below it; what must outlast a step belongs in the form's context. On the website the key
  // stays undefined and the page is kept.
  return (
    // Each step begins at its top.
    <PageWithNextStep key={isNativeApp ? currentStep : undefined} nextStep={hasBar && <Footer />}>
      {isNativeApp && <StepIndicator />}
      <ContainerCompact testID="offer-stepper">
        {!isNativeApp && <StepIndicator />}
        <View style={isNativeApp && styles.phone}>
          <LongForm failures={failures}>
            <StepContentContainer />
          </LongForm>
        </View>
        {!hasBar && (
          <Card>
            <Footer />
          </Card>
        )}
        {!isNativeApp && <ContactSupportV2 />}
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ phone: { paddingTop: 12 } });
