import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectIsPhoneNumberVerified } from '@/core/session';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Section } from '@/ui/classic/Section';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { VText } from '@/ui/kit/VText';
import ContactSupportContainer from '../contact-support';

/** The wizard as a page of its own. */
export const WizardFrame = ({ children }: { children: ReactNode }) => (
  <Section size="sm" containerType="compact">
    <HeaderBackButton />
    <Card>
      <VText type="h4" heading={PAGE_HEADING}>
        {translate('addPhone')}
      </VText>
    </Card>
    <Card style={styles.wizard}>
      {children}
      {useSelector(selectIsPhoneNumberVerified) && <WayOn />}
    </Card>
    <ContactSupportContainer />
  </Section>
);

/** After the number comes what else one can prove. */
function WayOn() {
  const stateGo = useStateGo();
  return <Button fullWidth title={translate('continue')} onPress={() => stateGo({ type: 'root.kyc' })} />;
}

const styles = StyleSheet.create({ wizard: { gap: 16 } });
