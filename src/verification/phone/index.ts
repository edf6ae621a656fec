/** Proving a phone number with a code that is sent to it: a wizard that stands wherever the number is needed. */
import { selfContained } from '../selfContained';
import { phoneVerifyWizardFeature } from './feature';
import type { PhoneFormModalProps } from './PhoneFormModal';
import type { PhoneVerifyWizardProps } from './PhoneVerifyWizard';

export { phoneVerifyWizardFeature } from './feature';
export { watchPhoneVerifyWizard } from './routine';
export { phoneVerifyWizard, selectVerificationMethod } from './slice';

export const PhoneVerifyWizard = selfContained<PhoneVerifyWizardProps>(
  phoneVerifyWizardFeature,
  async () => (await import('./PhoneVerifyWizard')).PhoneVerifyWizard,
);
export default PhoneVerifyWizard;

export const PhoneFormModal = selfContained<PhoneFormModalProps>(
  phoneVerifyWizardFeature,
  async () => (await import('./PhoneFormModal')).PhoneFormModal,
);
