import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  isOpened: boolean;
  onClose(): void;
}

/** What an ambassador is, and the way to those whom the user has brought. */
export function KovraAmbassadorInfoDialog({ isOpened, onClose }: Props) {
  const stateGo = useStateGo();
  return (
    <ConfirmDialog
      isOpened={isOpened}
      title={translate('ambassador_what')}
      body={translate('ambassador_explained')}
      confirmText={translate('kovra_downliners')}
      cancelText={translate('close')}
      onConfirm={() => {
        onClose();
        stateGo({ type: 'root.kovraDownliners' });
      }}
      onClose={onClose}
    />
  );
}
