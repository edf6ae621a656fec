/*
 * Lays out the phone wizard as a full page: a back button, a title card, a card with the current
 * step, and the contact with support below. The step itself comes in as `children`; the frame
 * reads the slice only to know when to add the reason for a transaction.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ImageSVG } from '@/ui/atoms/ImageSVG';
import { Section } from '@/ui/components/Section';
import { Card } from '@/ui/kit/Card';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { VText } from '@/ui/kit/VText';
import ContactSupportContainer from '../contact-support';
import { phoneVerifyWizard } from './slice';

/** The wizard as a page of its own. */
export function WizardFrame({ forTransaction, children }: { forTransaction?: boolean; children: ReactNode }) {
  // The purpose is shown only at the step 'number', so it disappears once the wizard moves on.
  const { step } = useSelector(phoneVerifyWizard.select);
  return (
    <Section size="sm" containerType="compact">
      <HeaderBackButton />
      <Card>
        <VText type="h4" heading={1}>
          {translate('addPhone')}
        </VText>
      </Card>
      <Card style={styles.wizard}>
        {forTransaction && step === 'number' && <Purpose />}
        {children}
      </Card>
      <ContactSupportContainer />
    </Section>
  );
}

/**
 * Local to the frame and without props; the frame decides whether it is shown.
 */
const Purpose = () => (
  <View style={styles.purpose}>
    <View testID="phone-verification-icon">
      <ImageSVG icon="phone-verification" width={100} height={100} />
    </View>
    <VText align="center" color="text600">
      {translate('phone_verification_transaction_purpose')}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  wizard: { gap: 16 },
  purpose: { alignItems: 'center', gap: 12 },
});
