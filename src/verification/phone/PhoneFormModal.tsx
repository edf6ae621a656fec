/*
 * Shows the phone wizard in a small dialog whose own confirm and cancel buttons are hidden, so
 * that the steps are driven by the wizard's controls. The link to the quota page appears only
 * where `isBuilt` finds that page.
 */
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { RootLink } from '@/ui/shared/RootLink';
import { PhoneVerifyWizard } from './PhoneVerifyWizard';

export interface PhoneFormModalProps {
  showModal: boolean;
  onClose(): void;
}

/** The wizard over the page on which somebody thought of it. */
export const PhoneFormModal = ({ showModal, onClose }: PhoneFormModalProps) => (
  <ConfirmDialog
    isOpened={showModal}
    title={translate('addPhone')}
    body={<PhoneVerifyWizard basedLayout />}
    extraInfo={
      isBuilt('root.kyc.quota') && <RootLink to={{ type: 'root.kyc.quota' }}>{translate('kyc_quota_title')}</RootLink>
    }
    hideConfirmButton
    hideCancelButton
    modalSize="sm"
    onClose={onClose}
  />
);
