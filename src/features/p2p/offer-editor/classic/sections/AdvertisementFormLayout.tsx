/*
 * Puts the sections in order and decides where the save buttons stand. It has to be rendered
 * inside OfferForm, since useOfferCreateEdit throws without its context. The dialog about a bad
 * price is always part of the tree and opens by a flag in that context.
 */
import { StyleSheet, View } from 'react-native';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { useOfferCreateEdit } from '../OfferCreateEditContext';
import { useFirstPrice } from '../useFirstPrice';
import { ActionSection, SaveButtons } from './ActionSection';
import { AmountSection } from './AmountSection';
import { BadPriceConfirmDialog } from './BadPriceConfirmDialog';
import { HeaderSection } from './HeaderSection';
import { PaymentDetailsSection } from './PaymentDetailsSection';
import { PriceSection } from './PriceSection';

/** The whole form, the same for a new offer and for one that is changed. */
export function AdvertisementFormLayout() {
  // The buttons appear in one place only, in the bar or at the end of the form. Both conditions
  // must stay opposites, or there would be two sets or none.
  const hasBar = useHasNextStepBar();
  useFirstPrice();
  return (
    <PageWithNextStep nextStep={hasBar && <SaveButtons />}>
      <ContainerCompact testID="offer-form">
        <View style={styles.form}>
          <HeaderSection />
          {!useOfferCreateEdit().isFiatToken && <PriceSection />}
          <AmountSection />
          <PaymentDetailsSection />
          <ActionSection />
          {!hasBar && <SaveButtons />}
          <BadPriceConfirmDialog />
        </View>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

/**
 * Space above and below the form only.
 */
const styles = StyleSheet.create({ form: { paddingVertical: 12 } });
