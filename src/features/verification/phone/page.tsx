/** The page that proves a phone number. */
import { useSelector } from 'react-redux';
import { selectIsPhoneNumberVerified } from '@/core/session';
import type { PageModule, PageProps } from '@/navigation';
import { ShareKycResultPage, withShareKycResult } from '../share-kyc';
import { phoneVerifyWizardFeature } from './feature';
import { PhoneVerifyWizard } from './PhoneVerifyWizard';

function PhoneVerificationPage({ match }: PageProps) {
  // The purpose 'create_trade' in the route brings the icon and the centred text; any other
  // purpose, or none, gives the plain layout.
  const wizard = <PhoneVerifyWizard forTransaction={match.params.purpose === 'create_trade'} />;
  const isVerified = useSelector(selectIsPhoneNumberVerified);
  // Once verified, the wizard gets a different parent, so React mounts it anew and its local state
  // starts over.
  return isVerified ? <ShareKycResultPage submitPhoneVerified>{wizard}</ShareKycResultPage> : wizard;
}
export default withShareKycResult(PhoneVerificationPage);
export const features = [phoneVerifyWizardFeature];
export const words: PageModule['words'] = ['verification'];
