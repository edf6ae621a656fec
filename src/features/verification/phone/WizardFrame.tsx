/*
 * Surrounds the wizard's steps with a page head, a card and the contact to support. Once the
 * session says that the number is verified, a button to the KYC page joins them in the card.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectIsPhoneNumberVerified } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import ContactSupportContainer from '../contact-support';

/** The wizard as a page of its own. */
export const WizardFrame = ({ children }: { children: ReactNode }) => (
  <ContainerCompact>
    <PageHead title={translate('addPhone')} back="previous" />
    <Card style={{ gap: 16 }}>
      {children}
      {useSelector(selectIsPhoneNumberVerified) && <WayOn />}
    </Card>
    <ContactSupportContainer />
  </ContainerCompact>
);

/** After the number comes what else one can prove. */
function WayOn() {
  // Called in a component of its own, so this hook runs only while the button is there and the
  // frame's own hooks keep their order.
  const stateGo = useStateGo();
  return <Button fullWidth title={translate('continue')} onPress={() => stateGo({ type: 'root.kyc' })} />;
}
