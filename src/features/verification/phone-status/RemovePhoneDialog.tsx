/*
 * Frames the removal of a number. With the authenticator on, its body is the form that takes a
 * code; otherwise it is a notice.
 */
import { useSelector } from 'react-redux';
import { selectIsAuthenticatorEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { AuthenticatorNeeded } from './AuthenticatorNeeded';
import { RemovePhoneForm } from './RemovePhoneForm';

interface Props {
  showModal: boolean;
  onClose(): void;
}

export function RemovePhoneDialog({ showModal, onClose }: Props) {
  const canConfirm = useSelector(selectIsAuthenticatorEnabled);
  // The dialog's own buttons are hidden because the form brings its own, and only the form knows
  // whether the code is complete.
  return (
    <ConfirmDialog
      isOpened={showModal}
      title={translate('phoneRequestRemoval')}
      body={canConfirm ? <RemovePhoneForm onCancel={onClose} /> : <AuthenticatorNeeded />}
      hideConfirmButton
      hideCancelButton
      modalSize="md"
      onClose={onClose}
    />
  );
}
