/** Proving a phone number with a code that is sent to it: a wizard that stands wherever the number is needed. */
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { selfContained, withItsOwn } from '../selfContained';
import { phoneVerifyWizardFeature } from './feature';

export { phoneVerifyWizardFeature } from './feature';
export { giftText } from './giftText';
export { watchPhoneVerifyWizard } from './routine';
export { phoneVerifyWizard, selectVerificationMethod } from './slice';

export const PhoneVerifyWizard = selfContained(
  phoneVerifyWizardFeature,
  async () => (await import('./PhoneVerifyWizard')).PhoneVerifyWizard,
);
export default PhoneVerifyWizard;

export const VerifyPhoneNumberNoticeContainer = selfContained(
  phoneVerifyWizardFeature,
  async () => (await import('./VerifyPhoneNumberNotice')).VerifyPhoneNumberNoticeContainer,
);

const AddPhoneDialog = popupOnDemand(
  withItsOwn(phoneVerifyWizardFeature, async () => (await import('./AddPhoneDialog')).AddPhoneDialog),
);

/** The wizard over the page on which somebody thought of it. It closes once the number is proven. */
export const PhoneFormModal = ({ showModal, onClose }: { showModal: boolean; onClose(): void }) => (
  <AddPhoneDialog isOpened={showModal} closeModal={onClose} />
);
