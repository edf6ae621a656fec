/** How the user's phone number stands, and what can be done about it: verify one, or take it away. */
import { profileFeature } from '@/features/p2p/offers/profile/feature';
import { phoneVerifyWizardFeature } from '../phone/feature';
import { selfContained } from '../selfContained';
import { phoneRemoveFeature } from './feature';

export const PhoneNumberStatus = selfContained(
  [phoneRemoveFeature, phoneVerifyWizardFeature, profileFeature],
  async () => (await import('./PhoneNumberStatus')).PhoneNumberStatus,
);
export default PhoneNumberStatus;
