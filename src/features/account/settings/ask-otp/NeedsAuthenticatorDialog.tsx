/*
 * Tells a user without an authenticator that the setting needs one, and leads to the page where it
 * is turned on.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  title: string;
  onClose: () => void;
}

/** For who has no codes yet, where one is asked for. */
export function NeedsAuthenticatorDialog({ title, onClose }: Props) {
  const stateGo = useStateGo();
  const turnOn = () => {
    // For a switch this drops the wanted value, so it shows the server's again when the user comes
    // back.
    onClose();
    stateGo({ type: 'root.settings.authenticator' });
  };
  return (
    <ConfirmDialog
      isOpened
      title={title}
      body={translate('setting_needs_authenticator')}
      confirmText={translate('turn_on_now')}
      cancelText={translate('button_cancel')}
      onConfirm={turnOn}
      onClose={onClose}
    />
  );
}
