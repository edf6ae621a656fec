/*
 * Shows the wizard's steps in a small dialog that hides its own buttons, since the steps bring
 * theirs. closeModal serves both ways out: the number is proven, or the dialog is dismissed.
 */
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { RootLink } from '@/ui/shared/RootLink';
import { PhoneVerifyWizard } from './PhoneVerifyWizard';

/**
 * The isBuilt check and the link share this object, so they can't mean different pages.
 */
const limits = { type: 'root.kyc.quota' };

/** What one may buy and sell with a proven number stands one press away. */
export const AddPhoneDialog = ({ isOpened, closeModal }: { isOpened: boolean; closeModal(): void }) => (
  <ConfirmDialog
    isOpened={isOpened}
    title={translate('addPhone')}
    body={<PhoneVerifyWizard basedLayout onPhoneNumberUpdated={closeModal} />}
    extraInfo={isBuilt(limits.type) && <RootLink to={limits}>{translate('kyc_quota_title')}</RootLink>}
    hideConfirmButton
    hideCancelButton
    modalSize="sm"
    onClose={closeModal}
  />
);
